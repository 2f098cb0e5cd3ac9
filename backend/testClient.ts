import { type IncomingMessage, request } from "node:http";
import { text as readText } from "node:stream/consumers";
import { startBackend } from "./startBackend.ts";

/** A plain client of a backend of its own, for tests. It uses Node's own HTTP: the app's test set-up replaces `fetch`. */
export const startTestClient = async () => {
  const { address, backend, close } = await startBackend();
  backend.isPlain = true;

  const send = async (
    method: string,
    path: string,
    body?: unknown,
    token = "",
    headers: Record<string, string> = {},
  ) => {
    const content = await toContent(body);
    const response = await new Promise<IncomingMessage>((resolve, reject) => {
      const bearer = token && { Authorization: `Bearer ${token}` };
      request(new URL(path, address), { method, headers: { ...content.headers, ...bearer, ...headers } }, resolve)
        .on("error", reject)
        .end(content.bytes);
    });
    const text = await readText(response);
    return {
      status: response.statusCode,
      headers: response.headers,
      text,
      // biome-ignore lint/suspicious/noExplicitAny: tests look into bodies of every shape
      body: parse(text) as any,
    };
  };

  const signIn = async ({ email, password }: { email: string; password: string }) =>
    (await send("POST", "/auth/login", { username: email, password })).body;

  return {
    address,
    close,
    send,
    signIn,
    /** Makes calls as that patient from then on. */
    enter: async (account: { email: string; password: string }) => {
      const { accessToken } = await signIn(account);
      return (method: string, path: string, body?: unknown) => send(method, path, body, accessToken);
    },
    lastMail: async () => (await send("GET", "/control/mail")).body.at(-1),
  };
};

/** A form with files goes out as an upload, one without as pages send it, anything else as JSON. */
const toContent = async (body: unknown) => {
  if (body === undefined) return {};
  const sent =
    body instanceof URLSearchParams
      ? new Response(String(body), { headers: { "Content-Type": "application/x-www-form-urlencoded" } })
      : new Response(body instanceof FormData ? body : JSON.stringify(body));
  const bytes = Buffer.from(await sent.arrayBuffer());
  return { bytes, headers: { "Content-Type": sent.headers.get("Content-Type") ?? "", "Content-Length": bytes.length } };
};

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
