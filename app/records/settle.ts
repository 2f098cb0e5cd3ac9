import type { ChangeOutcome } from "app/api/results";
import type { Loadings } from "app/core/enums";
import type { RootStore } from "app/RootStore";

export const waitFor = async <Answer>({ stores }: RootStore, call: Promise<Answer>, loading: Loadings) => {
  stores.appStore.setLoading(true, loading);
  const answer = await call;
  stores.appStore.setLoading(false, loading);
  return answer;
};

/** Answers whether a change has come about, and tells the patient why when it hasn't. */
export const settle = async (rootStore: RootStore, call: Promise<ChangeOutcome<unknown>>, loading?: Loadings) => {
  const { modalStore } = rootStore.stores;
  const outcome = await (loading ? waitFor(rootStore, call, loading) : call);
  if (outcome.kind === "done") return true;
  if (outcome.message) modalStore.handleErrorMessage(outcome.message);
  else modalStore.openUnknownErrorModal();
  return false;
};
