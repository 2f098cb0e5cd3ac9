import "app/insideParts";
import { rootStore } from "app/rootStoreInstance";
import { Backend } from "backend/Backend";
import { demoAccounts } from "backend/data/demoAccounts";
import { type RunningBackend, startBackend } from "backend/startBackend";

/** Enough for what follows an answer to have happened. */
const AFTERMATH = 50;

/** Lets nothing through that comes from `path` until the returned function runs. */
const holdAnswers = (path: string) => {
  const { fetch } = globalThis;
  const gate = Promise.withResolvers<void>();
  const spy = jest.spyOn(globalThis, "fetch").mockImplementation(async (address, options) => {
    const answer = await fetch(address, options);
    if (new URL(String(address)).pathname === path) await gate.promise;
    return answer;
  });
  return async () => {
    spy.mockRestore();
    gate.resolve();
    await new Promise((resolve) => setTimeout(resolve, AFTERMATH));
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
