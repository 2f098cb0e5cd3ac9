import { createHash } from "node:crypto";

const OWN_SCRIPTS = /<script>(.*?)<\/script>/gs;

/**
 * What the web version's page may load, as the header Content-Security-Policy says it. Only scripts could do harm: none
 * runs but the app's own. Pictures, files and other people's pages come from wherever editors, partners and the video
 * service keep them. Servers without encryption, such as the local backend, have to be named.
 */
export const contentPolicy = (page: string, plainServers: string[] = []) => {
  const hashes = Array.from(
    page.matchAll(OWN_SCRIPTS),
    ([, code]) => `'sha256-${createHash("sha256").update(code).digest("base64")}'`,
  );
  const anywhere = ["https:", "blob:", ...plainServers];
  const sources = {
    "default-src": ["'self'"],
    "script-src": ["'self'", ...hashes],
    "style-src": ["'self'", "'unsafe-inline'"],
    "font-src": ["'self'", "https:"],
    "img-src": ["'self'", "data:", ...anywhere],
    "media-src": ["'self'", "data:", ...anywhere],
    "connect-src": ["'self'", "data:", "wss:", ...anywhere],
    "frame-src": ["'self'", ...anywhere],
    "object-src": ["'none'"],
    "base-uri": ["'none'"],
    "frame-ancestors": ["'self'"],
  };
  return Object.entries(sources)
    .map(([kind, places]) => `${kind} ${places.join(" ")}`)
    .join("; ");
};
