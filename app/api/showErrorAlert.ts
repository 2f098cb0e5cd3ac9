import { ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import { copyMessage } from "app/core/helpers/copyMessage";
import { metrics } from "app/core/theme/metrics";
import { translate } from "app/core/translate";
import { showSystemAlert } from "app/platform/systemAlert";

/** Tells developers and testers what a backend answered; patients never see it. */
export const showErrorAlert = (data: unknown, status?: number) => {
  // After a 401 the user is signed out, which says enough.
  if (!metrics.showErrorAlert || !data || status === ERROR_CODE_UNAUTHORIZED) return;
  const message = typeof data === "string" ? data : (data as { title?: string }).title;
  showSystemAlert(`${translate("alerts.error")} ${status ?? ""}`, message, [
    { text: translate("alerts.copyToClipboard"), onPress: () => copyMessage(message) },
    { text: translate("common.ok") },
  ]);
};
