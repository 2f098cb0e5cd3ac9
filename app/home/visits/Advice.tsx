import { useCallback, useEffect, useState } from "react";
import { bookingsApi } from "app/api/bookingsApi";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { TextCommentTile } from "app/components/texts/TextCommentTile";
import type { Booking } from "app/core/entities/booking";
import { fullName } from "app/core/helpers/fullName";
import { useStores } from "app/core/useStores";

/** What the doctor has told the patient to do after the visit. */
export const Advice = ({ id, personnel }: Pick<Booking, "id" | "personnel">) => {
  const { authStore } = useStores().stores;
  /** None until it is known. */
  const [advice, setAdvice] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    const isKnown = await authStore.profile.getMissingUserData();
    // Only for accounts whose owner is known for certain.
    const answer = authStore.isFull(false) ? await bookingsApi.getAdvice(id) : undefined;
    if (!isKnown || answer?.ok === false) setHasFailed(true);
    else setAdvice(answer?.data ?? "");
  }, [authStore, id]);
  useEffect(() => {
    load();
  }, [load]);

  if (hasFailed) return <FailedLoad tx="bookings.adviceFailed" onRetry={load} />;
  return (
    <TextCommentTile
      titleTx="bookings.advice"
      comment={advice}
      personnelName={fullName(personnel)}
      emptyTx={advice === undefined ? "overlays.loading" : "bookings.emptyAdviceInfo"}
    />
  );
};
