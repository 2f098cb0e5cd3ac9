import { readFile } from "node:fs/promises";
import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join, normalize } from "node:path";
import { compress } from "./compress.ts";
import { connectEarly } from "./connectEarly.ts";

const TYPES: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
};
const COMPRESSED = [".css", ".html", ".js", ".json", ".svg", ".ttf"];

/**
 * Serves one build to this machine, with the settings put into its page. Port 0 takes a free one. With a policy, the
 * browser keeps the page to it.
 */
export const servePages = async (
  folder: string,
  settings: Record<string, string>,
  port = 0,
  policyOf?: (page: string) => string,
) => {
  const cache = new Map<string, Buffer>();

  const remember = async (key: string, make: () => Promise<Buffer>) => {
    const body = cache.get(key) ?? (await make());
    cache.set(key, body);
    return body;
  };

  const read = (path: string) =>
    remember(path, () => (COMPRESSED.includes(extname(path)) ? readCompressed(path) : readFile(join(folder, path))));

  const readCompressed = (path: string) =>
    readFile(join(folder, `${path}.br`)).catch(async () => compress(await readFile(join(folder, path))));

  const readPage = async () => {
    const page = await readFile(join(folder, "index.html"), "utf8");
    const json = JSON.stringify(settings).replaceAll("<", "\\u003c");
    return connectEarly(page, settings.API_STRAPI_URL).replace(
      "</head>",
      () => `<script type="application/json" id="settings">${json}</script></head>`,
    );
  };

  /** A new build under a running server has new names for its scripts, which only its own page knows. */
  const answerPage = async (response: ServerResponse) => {
    const page = await readPage();
    const body = await remember(page, () => compress(page));
    response.writeHead(200, {
      "Content-Type": TYPES[".html"],
      "Content-Encoding": "br",
      "Cache-Control": "no-cache",
      ...(policyOf && { "Content-Security-Policy": policyOf(page) }),
    });
    response.end(body);
  };

  const answer = async (address: string, response: ServerResponse) => {
    const path = normalize(decodeURIComponent(new URL(address, "http://localhost").pathname));
    const type = extname(path);
    // An address without a file belongs to the app, which reads it after loading.
    if (!type || path === "/index.html") return answerPage(response);
    const body = await read(path);
    response.writeHead(200, {
      "Content-Type": TYPES[type] ?? "application/octet-stream",
      "Cache-Control": path.startsWith("/_expo/") ? "public, max-age=31536000, immutable" : "no-cache",
      ...(COMPRESSED.includes(type) && { "Content-Encoding": "br" }),
    });
    response.end(body);
  };

  const server = createServer((request, response) => {
    response.setHeader("X-Content-Type-Options", "nosniff");
    answer(request.url ?? "/", response).catch(() => response.writeHead(404).end());
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", resolve);
  });
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
};
