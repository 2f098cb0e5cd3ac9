import type { ChangeOutcome } from "app/api/results";
import { SOMETHING_WENT_WRONG } from "app/core/constants";
import type { Loadings } from "app/core/enums";
import { type TxKey, translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

export const waitFor = async <Answer>({ stores }: RootStore, call: Promise<Answer>, loading: Loadings) => {
  stores.appStore.setLoading(true, loading);
  const answer = await call;
  stores.appStore.setLoading(false, loading);
  return answer;
};

type Wait = {
  loading?: Loadings;
  /** Where to look before another try: without an answer the change may have come about all the same. */
  unconfirmedTx?: TxKey;
};

/** Answers whether a change has come about, and tells the patient why when it hasn't. */
export const settle = async (
  rootStore: RootStore,
  call: Promise<ChangeOutcome<unknown>>,
  { loading, unconfirmedTx }: Wait = {},
) => {
  const { modalStore } = rootStore.stores;
  const outcome = await (loading ? waitFor(rootStore, call, loading) : call);
  if (outcome.kind === "done") return true;
  if (outcome.message) modalStore.handleErrorMessage(outcome.message);
  else if (outcome.kind === "unknown" && unconfirmedTx) {
    modalStore.openAlert({
      title: SOMETHING_WENT_WRONG,
      description: translate(unconfirmedTx),
      buttons: [{ title: translate("common.ok"), onPress: () => modalStore.hideThen() }],
    });
  } else modalStore.openUnknownErrorModal();
  return false;
};
