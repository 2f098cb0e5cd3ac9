import type { ChangeOutcome } from "app/api/results";
import type { Loadings } from "app/core/enums";
import { type TxKey, translate } from "app/core/translate";
import type { SharedRoot } from "app/RootStore";

type Options = {
  loading?: Loadings;
  /** Where the backend gives no reason. */
  refusedTx?: TxKey;
  /** For a change of which nobody knows whether it has come about, and what to do then. */
  unconfirmedTx: TxKey;
};

/** Answers whether a change has come about. If it hasn't, or if nobody knows, the patient has been told. */
export const finishChange = async (
  rootStore: SharedRoot,
  call: Promise<ChangeOutcome>,
  { loading, refusedTx, unconfirmedTx }: Options,
) => {
  const { appStore, modalStore } = rootStore.stores;
  const outcome = await (loading ? appStore.whileLoading(loading, call) : call);
  if (outcome.kind === "done") return true;
  if (outcome.kind === "unknown") modalStore.openFailureModal(translate(unconfirmedTx));
  else modalStore.explainRefusal(outcome.message || (refusedTx && translate(refusedTx)));
  return false;
};
