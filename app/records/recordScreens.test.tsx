import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { goBack, navigate, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press } from "app/core/navigation/testing";
import { recordsScreens } from "app/records/screens";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const { Prescription, Referrals, TestResults } = recordsScreens;
const renderStack = prepareStack({ Home: nothing, Prescription, Referrals, TestResults, FaqMenu: nothing });

const app = startSessionTests();

test.each([
  ["TestResults", /^Potwierdź tożsamość.*„Wyniki badań”/],
  ["Prescription", /^Potwierdź tożsamość.*„Recepty”/],
  ["Referrals", /^Potwierdź tożsamość.*„Skierowania”/],
] as const)("who hasn't proved who they are isn't told that they have none: %s", async (route, words) => {
  await app.signIn(demoAccounts.basic);
  await forgetProfile(app.stores.authStore);
  await renderStack();
  await act(async () => navigate(route));
  await press("Spróbuj ponownie");
  await screen.findByText(words);
});

test("a used referral isn't offered to be booked again", async () => {
  const { bookings, internalReferrals } = app.backend.data;
  for (const referral of internalReferrals) referral.usedFor = bookings[0].id;
  await app.signIn();
  await app.stores.authStore.profile.getUserDataPackage();
  await renderStack();
  await act(async () => navigate("Referrals"));
  await press("Wybierz filtr skierowań: Do umówienia");
  await fireEvent.press(await screen.findByRole("radio", { name: "Wykorzystane" }));
  await screen.findAllByText("Zlecone konsultacje i badania:");
  expect(screen.queryByRole("button", { name: /^Umów wizytę/ })).toBeNull();
});

test.each([
  ["Referrals", /^Umów wizytę/, "Wybierz filtr skierowań: Do umówienia", "Wykorzystane"],
  ["TestResults", /./, "Wybierz kategorię wyników badań: Wszystkie", "Badania laboratoryjne"],
] as const)(
  "a list is as it was left after the same one was open above it: %s",
  async (route, button, filter, other) => {
    const read = () => screen.getAllByText(/./).map(({ children }) => children.join(""));
    await app.signIn();
    await app.stores.authStore.profile.getUserDataPackage();
    await renderStack();
    await act(async () => navigate(route));
    await screen.findAllByRole("button", { name: button });
    const left = read();
    await act(async () => navigate("FaqMenu"));
    await act(async () => openBesides(route));
    await press(filter);
    await fireEvent.press(await screen.findByRole("radio", { name: other }));
    await waitFor(() => expect(read()).not.toEqual(left));
    await act(async () => goBack());
    await act(async () => goBack());
    await waitFor(() => expect(read()).toEqual(left));
  },
);

test("the prescriptions of two children for the same drug have buttons of their own", async () => {
  const { data } = app.backend;
  const [sample] = data.prescriptions.filter(
    ({ packages, hasFile }) => hasFile && packages.some(({ drug }) => drug.isRepeated),
  );
  data.prescriptions = [10402, 10403].map((id) => ({ ...sample, id, user: { id } }));
  await app.signIn();
  await app.stores.authStore.profile.getUserDataPackage();
  await renderStack();
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await screen.findAllByText("Zobacz receptę");
  const names = screen.getAllByLabelText(/^(Zobacz|Ponów) receptę: /).map(({ props }) => props.accessibilityLabel);
  expect(names).toHaveLength(4);
  expect(new Set(names).size).toBe(4);
});
