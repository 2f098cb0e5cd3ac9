/*
 * Exercises alerts through the shared root store: which buttons they offer, how one replaces
 * another and what a press does. The helpers read whatever alert is held at that moment, so a
 * press after a replacement reaches the new one.
 */
import "app/insideParts";
import { runInAction } from "mobx";
import { rootStore } from "app/rootStoreInstance";

const { modalStore, authStore } = rootStore.stores;

const titles = () => modalStore.alertModal?.buttons?.map(({ title }) => title);
const press = (position: number) => modalStore.alertModal?.buttons?.[position].onPress();

beforeEach(() => rootStore.resetStores());

test.each([
  [true, ["Złóż deklarację NFZ", "Wykup pakiet", "Rozumiem"]],
  [false, ["Wykup pakiet", "Rozumiem"]],
])("offers a declaration only to those who can fill one: %s", (canFill, expected) => {
  modalStore.openCantOrderDrugModal(canFill, undefined);
  expect(titles()).toEqual(expected);
});

test("a new alert takes the place of the old one, whole", () => {
  modalStore.openAlert({ title: "First", description: "With more to say", noCloseButton: true });
  modalStore.handleErrorMessage("Second");
  // The new alert is a fresh object, not merged into the old one, so even the key is gone.
  expect(modalStore.alertModal).not.toHaveProperty("description");
  press(0);
  // Closing lowers the flag and leaves the content in place.
  expect(modalStore).toMatchObject({ isVisibleModal: false, alertModal: { title: "Second" } });
});

test("an error without words of its own gets the general ones", () => {
  modalStore.handleErrorMessage(null);
  expect(modalStore.alertModal?.title).toBe("Ups, coś poszło nie tak...");
});

test("closes an alert before what follows it, which may open the next", () => {
  modalStore.openNumberModal("schedule.contactInfoline", false, () => modalStore.openUnknownErrorModal());
  press(0);
  // Were the alert hidden after its follow-up, that would close the one just opened, and this
  // would be false.
  expect(modalStore.isVisibleModal).toBe(true);
});

test("a refused stored sign-in ends with neither PIN nor fingerprint", async () => {
  authStore.setLastLogin("anna@example.com");
  await authStore.shortcuts.savePin("1234");
  authStore.setIsBiometricAllowed(true);
  runInAction(() => {
    authStore.token = "token";
  });
  modalStore.openUnauthorizedModal();
  // `press` gives back the handler's promise, so the test waits until the sign-in data is
  // forgotten.
  await press(0);
  expect(authStore).toMatchObject({ token: "", pinExists: false, isBiometricAllowed: false });
  expect(modalStore.isVisibleModal).toBe(false);
});
