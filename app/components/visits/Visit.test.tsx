import { fireEvent, render, screen } from "@testing-library/react-native";
import { getProgress, StepIndicator } from "app/components/screen/StepIndicator";
import { StepIndicatorVertical } from "app/components/screen/StepIndicatorVertical";
import { AddressWithDirections } from "app/components/visits/AddressWithDirections";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { StepEvent, type StepEventProps } from "app/components/visits/StepEvent";
import { trackEvent } from "app/core/analytics";
import { openCalendarApp } from "app/platform/calendar";
import { openAddress } from "app/platform/links";

jest.mock("app/core/analytics", () => ({ trackEvent: jest.fn() }));
jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));
jest.mock("app/platform/calendar", () => ({ openCalendarApp: jest.fn() }));

const address = { city: "Łódź", street: "Piotrkowska", local1: "1", local2: "2", postal: "90-001" };

test.each([
  ["no", 0],
  ["yes no no", 0],
  ["yes yes no no", 33.3],
  ["yes no yes yes", 0],
  ["yes yes yes", 100],
])("the step bar covers the way through the steps done without a gap: %s", (steps, expected) => {
  expect(getProgress(steps.split(" ").map((step) => ({ checked: step === "yes" })))).toBeCloseTo(expected, 1);
});

test("tells the step that is being filled in from those that are done", async () => {
  const steps = (["patient", "doctor", "nurse"] as const).map((who, index) => ({
    id: who,
    tx: `declaration.${who}DataBreak` as const,
    checked: index < 2,
  }));
  await render(<StepIndicator steps={steps} />);
  const spoken = screen.getAllByText(/krok/).map(({ children }) => String(children[0]).replace(/.*, /s, ""));
  expect(spoken).toEqual(["krok ukończony", "obecny krok"]);
});

test("leads to a facility whose place is known", async () => {
  const facility = { name: "ZEL Łódź", address: { ...address, latitude: 51.7, longitude: 19.4 } };
  const { rerender } = await render(<AddressWithDirections facility={facility} />);
  await fireEvent.press(screen.getByText("Dojazd"));
  expect(trackEvent).toHaveBeenCalledWith("navigate_to_facility");
  expect(openAddress).toHaveBeenCalledWith("geo:0,0?q=51.7,19.4(ZEL Łódź)");
  await rerender(<AddressWithDirections facility={{ ...facility, address: { ...facility.address, longitude: 0 } }} />);
  expect(screen.queryByText("Dojazd")).toBeNull();
});

test("the reminder opens the calendar app, unless the screen has its own way", async () => {
  const onPress = jest.fn();
  const link = () => screen.getByText(/Dodaj przypomnienie/);
  const { rerender } = await render(<CalendarReminder onPress={onPress} />);
  await fireEvent.press(link());
  expect([onPress.mock.calls.length, jest.mocked(openCalendarApp).mock.calls.length]).toEqual([1, 0]);
  await rerender(<CalendarReminder />);
  await fireEvent.press(link());
  expect(openCalendarApp).toHaveBeenCalled();
});

test.each<[string, Partial<StepEventProps>, boolean]>([
  ["a price", { price: 150 }, true],
  ["a price below", { price: 150, pricePosition: "below" }, true],
  ["no price for a free service", { price: 0 }, false],
  ["no price where there is none", { price: null }, false],
])("a service shows %s", async (_, change, isShown) => {
  await render(<StepEvent time="2027-03-05T08:00:00" names={["EKG"]} {...change} />);
  expect(screen.queryAllByText("150.00 zł")).toHaveLength(isShown ? 1 : 0);
});

test("a visit's plan names the day, the place and who can be asked about", async () => {
  const onPressPersonnel = jest.fn();
  const schedules = [
    { name: "EKG", time: "2027-03-05T08:00:00", personnel: { id: 7, firstName: "ANNA", lastName: "NOWAK" } },
    { name: "Badanie krwi", personnel: { id: 8 } },
  ];
  const plan = { slotStart: "2027-03-05T08:00:00", facility: { name: "ZEL Łódź", address }, schedules };
  await render(<StepIndicatorVertical data={plan} forceDateWithDots onPressPersonnel={onPressPersonnel} />);
  for (const words of ["05.03.2027", "Łódź, Piotrkowska 1/2", "08:00", "Badanie krwi"]) {
    expect(screen.getByText(words)).toBeTruthy();
  }
  expect(screen.getAllByRole("link")).toHaveLength(1);
  await fireEvent.press(screen.getByText("Nowak Anna"));
  expect(onPressPersonnel).toHaveBeenCalledWith(7);
});
