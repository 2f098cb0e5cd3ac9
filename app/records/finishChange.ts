import type { ChangeOutcome } from "app/api/results";
import type { Loadings } from "app/core/enums";
import { type TxKey, translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

type Wait = {
  loading?: Loadings;
  /** Where to look before another try: without an answer the change may have come about all the same. */
  unconfirmedTx?: TxKey;
};

/** Answers whether a change has come about, and tells the patient why when it hasn't. */
export const finishChange = async (
  rootStore: RootStore,
  call: Promise<ChangeOutcome<unknown>>,
  { loading, unconfirmedTx }: Wait = {},
) => {
  const { appStore, modalStore } = rootStore.stores;
  const outcome = await (loading ? appStore.whileLoading(loading, call) : call);
  if (outcome.kind === "done") return true;
  if (outcome.kind === "unknown" && unconfirmedTx) modalStore.openFailureModal(translate(unconfirmedTx));
  else modalStore.explainRefusal(outcome.message);
  return false;
};
