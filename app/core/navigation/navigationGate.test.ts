import type { Level } from "app/core/enums";
import { type Entry, entries, handleNavigationPress, type Visitor } from "app/core/navigation/navigationGate";
import { navigate } from "app/core/navigation/navigationService";
import { logEvent } from "app/platform/analytics";

jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
}));
jest.mock("app/platform/analytics", () => ({ logEvent: jest.fn() }));

const GATE = "IncompleteAccountMenuInfo";
const prescriptionTabs = {
  leftSwitchButtonTx: "prescription.myPrescriptions",
  rightSwitchButtonTx: "prescription.orderedPrescriptions",
};

const ofLevel = (level?: Level): Visitor => ({
  isGuestAccount: false,
  isFull: (untilKnown) => (level ? level === "Full" : untilKnown),
});
const guest: Visitor = { ...ofLevel(), isGuestAccount: true };
const guestOfLevel: Visitor = { ...ofLevel("Incomplete"), isGuestAccount: true };
const myData: Entry = { targetScreen: "UserData", analyticsEvent: "menu_my_data" };
const settings: Entry = { targetScreen: "SettingsHome", analyticsEvent: "menu_account_settings" };

test.each<[string, Entry, Visitor, string, object | undefined, string]>([
  ["a guest, visits", entries.myBookings, guest, GATE, { infoTx: "guest.myBookingsDashboard" }, "menu_my_appointments"],
  [
    "a basic account, visits",
    entries.myBookings,
    ofLevel("Incomplete"),
    "HomeMyBooking",
    undefined,
    "menu_my_appointments",
  ],
  ["a guest, results", entries.results, guest, GATE, { createAccountByGuestPath: "menu_test_results" }, "menu_results"],
  [
    "a guest, whatever the level, prescriptions",
    entries.prescriptions,
    guestOfLevel,
    GATE,
    { ...prescriptionTabs, infoTx: "guest.prescriptionsInfo", createAccountByGuestPath: "menu_prescriptions" },
    "menu_prescriptions",
  ],
  ["a full account, prescriptions", entries.prescriptions, ofLevel("Full"), "Prescription", {}, "menu_prescriptions"],
  [
    "a basic account, referrals",
    entries.referrals,
    ofLevel("Incomplete"),
    GATE,
    { bodyTx: "error.incompleteReferrals", infoTx: "error.incompleteReferralsHint" },
    "menu_referrals",
  ],
  ["a level not known yet, referrals", entries.referrals, ofLevel(), "Referrals", undefined, "menu_referrals"],
  ["a patient, own data", myData, ofLevel("Full"), "UserData", undefined, "menu_my_data"],
  ["a guest, settings", settings, guest, GATE, { infoTx: "guest.settingsInfo" }, "menu_account_settings"],
  ["a guest, booking", entries.bookVisit, guest, "FiltersSearch", {}, "dashboard_book_appointment"],
])("%s", (_, entry, visitor, route, params, event) => {
  handleNavigationPress(entry, visitor);
  expect(navigate).toHaveBeenLastCalledWith(route, params && expect.objectContaining(params));
  expect(logEvent).toHaveBeenLastCalledWith(event, expect.anything());
});
