import {
  accountSettingsPress,
  bookVisitPress,
  myBookingPress,
  myDataPress,
  prescriptionsPress,
  referralsPress,
  resultsPress,
} from "app/core/navigation/navigationGate";
import { logEvent } from "app/platform/analytics";

jest.mock("app/platform/analytics", () => ({ logEvent: jest.fn() }));

const GATE = "IncompleteAccountMenuInfo";
const anna = { id: 1, firstName: "Anna" };
const prescriptionTabs = {
  leftSwitchButtonTx: "prescription.myPrescriptions",
  rightSwitchButtonTx: "prescription.orderedPrescriptions",
};

type Press = (navigation: { navigate: jest.Mock }) => void;

test.each<[string, Press, string, object | undefined, string]>([
  [
    "a guest, visits",
    (to) => myBookingPress(to, true),
    GATE,
    { infoTx: "guest.myBookingsDashboard" },
    "menu_my_appointments",
  ],
  ["a patient, visits", (to) => myBookingPress(to, false), "HomeMyBooking", undefined, "menu_my_appointments"],
  [
    "a guest, results",
    (to) => resultsPress(to, true),
    GATE,
    { createAccountByGuestPath: "menu_test_results" },
    "menu_results",
  ],
  [
    "a guest, whatever the level, prescriptions",
    (to) => prescriptionsPress(to, true, "Incomplete"),
    GATE,
    { ...prescriptionTabs, infoTx: "guest.prescriptionsInfo", createAccountByGuestPath: "menu_prescriptions" },
    "menu_prescriptions",
  ],
  [
    "a full account, prescriptions",
    (to) => prescriptionsPress(to, false, "Full"),
    "Prescription",
    undefined,
    "menu_prescriptions",
  ],
  [
    "a basic account, referrals",
    (to) => referralsPress(to, false, "Incomplete"),
    GATE,
    { bodyTx: "error.incompleteReferrals", infoTx: "error.incompleteReferralsHint" },
    "menu_referrals",
  ],
  ["a level not known yet, referrals", (to) => referralsPress(to, false), "Referrals", undefined, "menu_referrals"],
  ["a patient, own data", (to) => myDataPress(to, false, anna), "UserData", { account: anna }, "menu_my_data"],
  [
    "a guest, settings",
    (to) => accountSettingsPress(to, true),
    GATE,
    { infoTx: "guest.settingsInfo" },
    "menu_account_settings",
  ],
  ["anybody, booking", (to) => bookVisitPress(to), "FiltersSearch", undefined, "dashboard_book_appointment"],
])("%s", (_, press, route, params, event) => {
  const navigation = { navigate: jest.fn() };
  press(navigation);
  expect(navigation.navigate.mock.calls).toEqual([[route, params && expect.objectContaining(params)]]);
  expect(logEvent).toHaveBeenLastCalledWith(event, expect.anything());
});
