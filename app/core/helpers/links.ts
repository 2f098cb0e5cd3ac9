import { getEnv } from "app/core/config/getEnv";
import { consoleDev } from "app/core/helpers/consoleDev";
import { getPageParameter } from "app/platform/page";

/** The portal's own pages. */
const PORTAL = getEnv("PORTAL_BASE_HOST");

const readValue = (text: string, source: string): unknown => {
  try {
    return JSON.parse(text);
  } catch (error) {
    consoleDev(`${source}: Convert query string to object error`, error);
    return text;
  }
};

const decode = (text: string) => {
  const spaced = text.replaceAll("+", " ");
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
};

/** The parameters of a link, those that are JSON read as such. On the phone they come as they stand, undecoded. */
export const convertQueryStringToObject = (link: string, isPhone = false): Record<string, unknown> => {
  const pairs = (link.split("?")[1] ?? "").split("&").filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name, value = "", ...rest] = pair.split("=");
      return isPhone
        ? [name, readValue(value, "Mobile")]
        : [decode(name), readValue(decode([value, ...rest].join("=")), "Web")];
    }),
  );
};

/** Only the web version has a page address to read. */
export const getWebLinkParameterValue = (name: string) => getPageParameter(name);

const hostOf = (address: string) => /^(?:https?:\/\/)?([^/?#]*)/i.exec(address)?.[1].toLowerCase();

/** An address that merely names the portal in its path or query leads elsewhere. */
export const isPortalAddress = (address: string) => hostOf(address) === hostOf(PORTAL);
