import { type ProgramButton, programsApi } from "app/benefits/programs/programsApi";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { navigate, watchLeaving } from "app/core/navigation/navigationService";
import type { RootStore } from "app/RootStore";

/** Reports the press, has the backend do what belongs to it, and leads on by way of the home screen. */
export const followProgramButton = async (
  { stores }: RootStore,
  programId: number,
  { id, endpointCall, navigation }: ProgramButton,
) => {
  const hasLeft = watchLeaving();
  await programsApi.sendAnalytics({ programId, programScreenId: navigation?.screenId, programButtonId: id });
  const isDone = endpointCall?.url ? await programsApi.callEndpoint(endpointCall) : true;
  if (hasLeft()) return;
  if (!isDone) stores.modalStore.openUnknownErrorModal();
  if (isDone === undefined) return;
  navigate(HOME_DEFAULT_PATH);
  if (!navigation?.screen) return;
  // The campaign invites whoever is signed in.
  const params = { ...navigation.params, accountId: stores.authStore.user?.id };
  stores.appStore.setDeeplinkForGuest({ routeName: navigation.screen, params } as GuestDeeplink);
};
