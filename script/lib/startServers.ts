import { startBackend } from "../../backend/startBackend.ts";
import { buildFolder } from "./builds.ts";
import { contentPolicy } from "./contentPolicy.ts";
import { servePages } from "./servePages.ts";
import { pageSettings } from "./settings.ts";

/** The phone preview, the web version and their backend on three neighbouring ports; port 0 takes free ones. */
export const startServers = async (port = 0) => {
  const backend = await startBackend({ port: port && port + 2 });
  const settings = pageSettings(backend.address);
  const phone = await servePages(buildFolder("preview"), settings, port);
  const web = await servePages(buildFolder("web"), settings, port && port + 1, (page) =>
    contentPolicy(page, [backend.address]),
  );
  return {
    backend: backend.address,
    phone: phone.address,
    web: web.address,
    close: async () => {
      phone.close();
      web.close();
      await backend.close();
    },
  };
};
