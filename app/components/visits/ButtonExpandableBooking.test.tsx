import { fireEvent, render, screen } from "@testing-library/react-native";
import {
  ButtonExpandableBooking,
  type ButtonExpandableBookingProps,
} from "app/components/visits/ButtonExpandableBooking";
import { Icons } from "app/core/icons/Icons";

const address = {
  city: "Łódź",
  street: "Piotrkowska",
  local1: "1",
  local2: "",
  postal: "90-001",
  latitude: 51.7,
  longitude: 19.4,
};

const draw = (
  serviceGroup: "Stationary" | "Call" | "VideoCall",
  change: Partial<ButtonExpandableBookingProps> = {},
  place = address,
) => {
  const actions = {
    toggleBottomButton: jest.fn(),
    handlePhoneChangeAndNavigate: jest.fn(),
    onPressVideoManual: jest.fn(),
    trackAndNavigateToFacility: jest.fn(),
  };
  const booking = { service: { serviceGroup }, facility: { address: place }, phoneToContact: "600700800" };
  const bottomButtonContent = { title: "Gdzie", icon: Icons.HOME };
  return render(
    <ButtonExpandableBooking
      booking={booking}
      bottomButtonContent={bottomButtonContent}
      isOpened
      toggleIcon={Icons.UP_ARROW}
      {...actions}
      {...change}
    />,
  ).then(() => actions);
};

test("a visit at a facility shows the way there, if its place is known, and has nothing to unfold", async () => {
  const { toggleBottomButton, trackAndNavigateToFacility } = await draw("Stationary");
  await fireEvent.press(screen.getByText("Gdzie"));
  await fireEvent.press(screen.getByLabelText("Dojazd"));
  expect(toggleBottomButton).not.toHaveBeenCalled();
  expect(trackAndNavigateToFacility).toHaveBeenCalled();
  await draw("Stationary", {}, { ...address, latitude: 0 });
  expect(screen.queryByLabelText(/^Dojazd/)).toBeNull();
});

test("a remote visit's bar folds wherever it is pressed, but not by its links", async () => {
  const { toggleBottomButton, handlePhoneChangeAndNavigate } = await draw("Call");
  await fireEvent.press(screen.getByText("edytuj"));
  expect(handlePhoneChangeAndNavigate).toHaveBeenCalled();
  expect(toggleBottomButton).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText("Gdzie"));
  expect(toggleBottomButton).toHaveBeenCalledWith("toggle");
});

test("the number of a past call can't be changed any more", async () => {
  await draw("Call", { isArchived: true });
  expect(screen.getByText(/600 700 800/)).toBeTruthy();
  expect(screen.queryByText("edytuj")).toBeNull();
});

test("a video visit tells how to connect", async () => {
  const { toggleBottomButton, onPressVideoManual } = await draw("VideoCall");
  await fireEvent.press(screen.getByText("Jak połączyć się na wideokonsultację?"));
  expect(onPressVideoManual).toHaveBeenCalled();
  expect(toggleBottomButton).not.toHaveBeenCalled();
});
