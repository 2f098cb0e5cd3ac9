import type { ScreenRow } from "app/core/navigation/ScreenTable";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { getShownRoute } from "app/navigation/web/getShownRoute";
import { loginScreens, registerScreens } from "app/session/screens";

const getAddresses = (screens: Record<string, ScreenRow>) =>
  Object.fromEntries(
    Object.entries(screens).flatMap(([name, { entryAddress }]) => (entryAddress ? [[name, entryAddress]] : [])),
  );

/** Of the screens that a reload opens again. */
const LASTING_ADDRESSES = new Map(
  Object.entries<ScreenRow>(loginScreens).flatMap(([name, { entryAddress, isReopened }]) =>
    entryAddress && isReopened ? [[name, `/${entryAddress}`] as const] : [],
  ),
);

const toAddress = (path: string) => LASTING_ADDRESSES.get(path.slice(path.lastIndexOf("/") + 1)) ?? path;

/**
 * Gives the screens before the sign-in their addresses, to which mails and the login node lead. Any other address that
 * a visitor opens is told, as it can only be followed inside.
 */
export const withVisitorAddresses = (linking: Linking, onOther: (address: string) => void): Linking => ({
  ...linking,
  config: {
    screens: {
      RegisterNavigator: {
        screens: { ...getAddresses(registerScreens), LoginNavigator: { screens: getAddresses(loginScreens) } },
      },
    },
  },
  getPathFromState: (state) => toAddress(getShownRoute(state).path),
  getStateFromPath: (address, options) => {
    // No screen has the bare address, with which nearly everybody begins.
    const linked = address === "/" ? undefined : linking.getStateFromPath?.(address, options);
    if (!linked) onOther(address);
    return linked;
  },
});
