import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { insideScreens } from "app/navigation/insideScreens";
import { prescriptionApi } from "app/records/prescriptions/prescriptionApi";
import { startPatientTests } from "app/session/testing";

const [ANNA, JAN] = [10401, 10403];
const FAMILY_DOCTOR_CALL = 5857;

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startPatientTests();
beforeEach(() => renderStack());

test.each([
  [
    "the questions before a service",
    async () => {
      await act(async () => navigate("FiltersSearch", { accountId: JAN, serviceId: FAMILY_DOCTOR_CALL }));
      await pressText("Źle się czuję");
      await pressText(/^Boli mnie brzuch/);
    },
  ],
  [
    "an order of drugs",
    async () => {
      await act(async () => navigate("PrescriptionOrder", { accountId: JAN }));
      await pressText(/umów się na wizytę/);
    },
  ],
  [
    "an order for which no doctor has seen him lately",
    async () => {
      app.backend.faults.add({ path: "/Prescriptions/Eligibility", body: { isEligible: false } });
      await act(async () => navigate("Prescription"));
      await press("Zamów receptę");
      await pressText("Jan Kowalski");
      await waitFor(() => expect(app.shownAlert()).toBeDefined());
      await act(() => app.pressAlertButton(1));
    },
  ],
  [
    "a prescription",
    async () => {
      const { data } = await prescriptionApi.getPrescriptions({ userId: JAN, limit: 1, offset: 0 });
      await act(async () => navigate("PrescriptionReorder", { prescription: data[0] }));
      await pressText(/umów się na wizytę/);
    },
  ],
])("what was begun for a child leads to a search for the same child: %s", async (_, lead) => {
  await lead();
  await waitFor(() => expect(shownRoute()).toBe("FiltersSearch"));
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
});

test("the tests before an employee's examination are looked for for the employee, after a search for a child", async () => {
  await act(async () => navigate("FiltersSearch", { accountId: JAN }));
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
  await act(async () => navigate("BottomTabs"));
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  await press(/^Zaplanuj badanie/);
  await pressText("ZEL Toruń");
  await fireEvent.press((await screen.findAllByRole("button", { name: /^Wybierz/ }))[0]);
  await waitFor(() => expect(app.requestsTo("/GetScheduler").at(-1)?.body).toMatchObject({ userId: ANNA }));
});
