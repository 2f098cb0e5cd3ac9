import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { PROFILE_INTERVAL, REFRESH_INTERVAL } from "app/core/constants";
import { useStores } from "app/core/useStores";
import { requestNotificationsPermissions } from "app/home/requestNotificationsPermissions";

/**
 * Loads what the signed-in patient's screens rely on. An old session isn't spared the attempt: if the backend doesn't
 * renew it, that ends it.
 */
const useUserData = () => {
  const { isGuestAccount, isProfileMissing, profile, user } = useStores().stores.authStore;
  const userId = user?.id;
  const isMissing = !isGuestAccount && isProfileMissing;
  const [tries, setTries] = useState(0);

  useLayoutEffect(() => {
    if (userId && !isGuestAccount) profile.getUserDataPackage(false);
  }, [userId, isGuestAccount, profile]);

  useFocusEffect(
    useCallback(() => {
      profile.getMissingUserData();
    }, [profile]),
  );

  // Whatever the patient looks at: every screen misses a profile that couldn't be read.
  useEffect(() => {
    if (!isMissing) return undefined;
    const tryAgain = async () => {
      await profile.getUserDataPackage(false);
      setTries(tries + 1);
    };
    const timer = setTimeout(tryAgain, PROFILE_INTERVAL);
    return () => clearTimeout(timer);
  }, [isMissing, tries, profile]);
};

/** What changes while another screen is looked at counts once this one is seen again. */
const useLastSeen = <Value>(value: Value) => {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState<Value>();
  if (isFocused && seen !== value) setSeen(value);
  return isFocused ? value : seen;
};

/** A device makes only a few calls at a time, so they start in the order in which the patient looks for their answers. */
const useFirstLoads = () => {
  const { stores } = useStores();
  const {
    accountStore,
    articleStore,
    authStore,
    bookingStore,
    dashboardStore,
    faqStore,
    filterStore,
    forYouStore,
    importantMessageStore,
    mapStore,
  } = stores;
  const { isGuestAccount, isProfileSettled } = authStore;
  const isFocused = useIsFocused();
  const isSeen = useLastSeen(true);
  const chosenUserId = useLastSeen(accountStore.chosenUserId);
  const family = isProfileSettled ? accountStore.allRealAccounts : undefined;
  const areVisitsAsked = useRef(false);

  // Both even before the screen is painted.
  useUserData();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has its own visits
  useLayoutEffect(() => {
    if (isGuestAccount) return;
    // Those that were asked for beside the profile are of all whom it names.
    if (!family || !areVisitsAsked.current) bookingStore.refreshUpcoming();
    areVisitsAsked.current = !family;
    if (isSeen) dashboardStore.getDashboardDataUserSpecific();
  }, [family, chosenUserId, isSeen, isGuestAccount, bookingStore, dashboardStore]);

  // While somebody else was chosen on another screen, they may have grown old and been dropped.
  useEffect(() => {
    if (isFocused && !isGuestAccount && !bookingStore.planned.question) bookingStore.refreshUpcoming();
  }, [isFocused, isGuestAccount, bookingStore]);

  useEffect(() => {
    if (!isSeen) return;
    importantMessageStore.getImportantMessage();
    dashboardStore.getForYou();
    forYouStore.getForYous(true);
  }, [isSeen, dashboardStore, forYouStore, importantMessageStore]);

  useEffect(() => {
    // The system asks one question at a time.
    requestNotificationsPermissions().then(mapStore.getCurrentUserLocation);
  }, [mapStore]);

  useEffect(() => {
    if (!isProfileSettled && !isGuestAccount) return;
    articleStore.getArticles();
    filterStore.getServices();
    faqStore.getFAQs();
  }, [isProfileSettled, isGuestAccount, articleStore, filterStore, faqStore]);
};

/** Fills the home screen, and keeps it fresh while it is looked at. */
export const useHomeLoads = () => {
  const { accountStore, authStore, bookingStore, dashboardStore, modalStore } = useStores().stores;
  const { chosenUserId } = accountStore;
  const { profile } = authStore;
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useFirstLoads();

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: what has just been loaded for another account is fresh
    useCallback(() => {
      const timer = setInterval(() => dashboardStore.getDashboardDataRefresh(true), REFRESH_INTERVAL);
      return () => clearInterval(timer);
    }, [chosenUserId, dashboardStore]),
  );

  // Once the patient has read that nobody knows what came of a change, it may show.
  const mayHaveChanged = bookingStore.isLastChangeUnclear && !modalStore.isVisibleModal;
  useFocusEffect(
    useCallback(() => {
      if (mayHaveChanged) bookingStore.refreshUpcoming();
    }, [bookingStore, mayHaveChanged]),
  );

  const isOutdated = () => [bookingStore.cart, bookingStore.planned].some((list) => list.isOutdated);
  const refresh = async () => {
    setIsRefreshing(true);
    await profile.getMissingUserData();
    await dashboardStore.getDashboardDataRefresh(true);
    setIsRefreshing(false);
    setHasFailed(isOutdated());
  };
  return { isRefreshing, hasFailed: hasFailed && isOutdated(), refresh };
};
