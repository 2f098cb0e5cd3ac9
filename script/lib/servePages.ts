import { readFile } from "node:fs/promises";
import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join, normalize } from "node:path";
import { compress } from "./compress.ts";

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

/** Serves one build to this machine, with the settings put into its page. Port 0 takes a free one. */
export const servePages = async (folder: string, settings: Record<string, string>, port = 0) => {
  const cache = new Map<string, Buffer>();

  const remember = async (key: string, make: () => Promise<Buffer>) => {
    const body = cache.get(key) ?? (await make());
    cache.set(key, body);
    return body;
  };

  const read = async (path: string) => {
    if (path === "/index.html") {
      // A new build under a running server has new names for its scripts, which only its own page knows.
      const page = await readPage();
      return remember(page, () => compress(page));
    }
    return remember(path, () =>
      COMPRESSED.includes(extname(path)) ? readCompressed(path) : readFile(join(folder, path)),
    );
  };

  const readCompressed = (path: string) =>
    readFile(join(folder, `${path}.br`)).catch(async () => compress(await readFile(join(folder, path))));

  const readPage = async () => {
    const page = await readFile(join(folder, "index.html"), "utf8");
    const json = JSON.stringify(settings).replaceAll("<", "\\u003c");
    return page.replace("</head>", () => `<script type="application/json" id="settings">${json}</script></head>`);
  };

  const answer = async (address: string, response: ServerResponse) => {
    const path = normalize(decodeURIComponent(new URL(address, "http://localhost").pathname));
    // An address without a file belongs to the app, which reads it after loading.
    const file = extname(path) ? path : "/index.html";
    const body = await read(file);
    response.writeHead(200, {
      "Content-Type": TYPES[extname(file)] ?? "application/octet-stream",
      "Cache-Control": file.startsWith("/_expo/") ? "public, max-age=31536000, immutable" : "no-cache",
      ...(COMPRESSED.includes(extname(file)) && { "Content-Encoding": "br" }),
    });
    response.end(body);
  };

  const server = createServer((request, response) => {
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
