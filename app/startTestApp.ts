import { delay } from "app/core/helpers/timing";
import "app/insideParts";
import { rootStore } from "app/rootStoreInstance";
import { Backend } from "backend/Backend";
import { demoAccounts } from "backend/data/demoAccounts";
import { type RunningBackend, startBackend } from "backend/startBackend";

/** Enough for what follows an answer to have happened. */
const AFTERMATH = 50;

/**
 * Keeps what comes from `path`, or from everywhere, or only the first `count` answers, until the returned function runs.
 * That waits for the first call, as others may go before it.
 */
const holdAnswers = (path?: string, count = Number.POSITIVE_INFINITY) => {
  const { fetch } = globalThis;
  const gate = Promise.withResolvers<void>();
  const asked = Promise.withResolvers<void>();
  const held: Promise<Response>[] = [];
  globalThis.fetch = async (address, options) => {
    const answer = fetch(address, options);
    const isFromHere = path === undefined || new URL(String(address)).pathname === path;
    if (!isFromHere || held.length >= count) return answer;
    held.push(answer);
    asked.resolve();
    await answer;
    await gate.promise;
    return answer;
  };
  return async () => {
    await asked.promise;
    gate.resolve();
    await Promise.allSettled(held);
    await delay(AFTERMATH);
  };
};

type Account = { email: string; password: string };

/** The real stores with a backend of their own, for as long as the tests of the file run. */
export const startTestApp = () => {
  const { stores } = rootStore;
  const { authStore, modalStore } = stores;
  const backend = new Backend();
  let server: RunningBackend;
  beforeAll(async () => {
    backendServer.removeAllListeners("request");
    server = await startBackend({ server: backendServer, backend });
  });
  afterAll(() => server.close());
  return {
    rootStore,
    stores,
    backend,
    signIn: async ({ email, password }: Account = demoAccounts.full) => {
      await authStore.signIn.loginWithEmailAndPassword(email, password);
      if (!authStore.token) throw new Error(`Not signed in: ${modalStore.alertModal?.title}`);
    },
    holdAnswers,
    requestsTo: (path: string) => backend.requests.entries.filter((request) => request.path === path),
    shownAlert: () => (modalStore.isVisibleModal ? modalStore.alertModal?.title : undefined),
    pressAlertButton: (position = 0) => modalStore.alertModal?.buttons?.[position].onPress(),
  };
};
