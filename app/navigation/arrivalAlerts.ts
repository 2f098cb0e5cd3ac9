import type { AlertModalConfig } from "app/core/AlertModalConfig";
import type { Booking } from "app/core/entities/booking";
import { formatDate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

/** A push message names no visit, so its prompt leads to the visits, where each has a button of its own. */
export const toArrivalPrompt = (openVisits: () => void): AlertModalConfig => ({
  onlyTitle: true,
  title: translate("notification.confirmYourArrivalInTheApplicationAndSkip"),
  outlastsSession: true,
  buttons: [{ title: translate("notification.goToVisits"), onPress: openVisits }],
});

export const toArrivalQuestion = (confirm: () => void, cancel: () => void): AlertModalConfig => ({
  onlyTitle: true,
  title: translate("notification.confirmYourArrivalInTheApplicationAndSkip"),
  buttonsVertical: true,
  buttons: [
    { title: translate("notification.confirmMyArrival"), onPress: confirm },
    { title: translate("notification.cancel"), preset: "border", onPress: cancel },
  ],
});

export const toArrivalConfirmation = (
  { personnel: { degree, firstName, lastName }, consultingRoom, startTime }: Booking,
  close: () => void,
): AlertModalConfig => ({
  title: [
    translate("notification.confirmedVisit"),
    [
      firstName && `(${[degree, firstName, lastName].filter(Boolean).join(" ")})`,
      translate("notification.youAreExpected"),
    ]
      .filter(Boolean)
      .join(" "),
  ].join("\n"),
  description: [
    ...(consultingRoom ? [`${translate("notification.weInviteYouToRoom")} ${consultingRoom}.`] : []),
    translate("notification.identityDocumentInstructions"),
    `${translate("notification.time")}: ${formatDate(startTime, "H:mm")}`,
  ].join("\n"),
  noCloseButton: true,
  backdropCloseDisabled: true,
  buttons: [{ title: translate("alerts.ok"), onPress: close }],
});
