import type { NavigationProp } from "@react-navigation/native";
import type { RouteParams } from "app/core/navigation/RouteParams";

/**
 * Once the account is there, the page about the mail takes the place of the whole form: whoever came back to it and
 * sent it again would only hear that the account exists.
 */
export const showMailbox = ({ reset }: Pick<NavigationProp<RouteParams>, "reset">) =>
  reset({ index: 0, routes: [{ name: "RegisterVerifyEmail" }] });
