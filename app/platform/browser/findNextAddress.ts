import { parseJson } from "app/core/helpers/json";

/** One that comes later ends the session of whoever takes too long. */
const IN_REFRESH_AT_ONCE = /^\s*\d?\s*[;,].*?url\s*=\s*["']?([^"']+)/i;
const IN_SCRIPT = /\blocation(?:\.href)?(?:\s*=|\.(?:assign|replace)\()\s*["'`]([^"'`]+)/;

/**
 * Where a page leads by itself that holds no form: by a refresh, or by a script if there is nothing to press. Where its
 * scripts don't run, neither does a refresh.
 */
export const findNextAddress = (page: Document) => {
  if (page.forms.length > 0) return undefined;
  const refresh = page.querySelector('meta[http-equiv="refresh" i]')?.getAttribute("content") ?? "";
  const scripts = [...page.scripts].map(({ text }) => text).concat(page.body.getAttribute("onload") ?? "");
  const isEmpty = page.querySelector("a, button") === null;
  const [, address = ""] = IN_REFRESH_AT_ONCE.exec(refresh) ?? ((isEmpty && IN_SCRIPT.exec(scripts.join("\n"))) || []);
  // A script writes some signs in other ways, as JSON does.
  const plain = parseJson(`"${address}"`) ?? address;
  return /^https?:\/\//i.test(String(plain)) ? String(plain) : undefined;
};
