import { act, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { Modal } from "react-native";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { Text } from "app/components/texts/Text";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import * as flags from "app/platform/flags";

jest.mock("app/platform/flags", () => ({ __esModule: true, isWeb: false, isAndroid: true, isIOS: false }));

const onAsk = jest.fn();
const Question = () => {
  useEffect(() => onAsk(), []);
  return <Modal />;
};
const Asking = () => (
  <ModalWindow visible label="Pytanie">
    <Text text="Dla kogo?" />
    <Question />
  </ModalWindow>
);
const renderStack = prepareStack({ Home: { screen: Asking }, FaqMenu: nothing });

test.each([
  ["a phone", {}],
  ["an iPhone, where it has opened another window", { isAndroid: false, isIOS: true }],
])("on %s a screen's question goes with the screen, and waits for the patient to come back", async (_, device) => {
  Object.assign(flags, device);
  onAsk.mockClear();
  await renderStack();
  await screen.findByText("Dla kogo?");
  await act(async () => navigate("FaqMenu"));
  await waitFor(() => expect(screen.queryByLabelText("Pytanie", { includeHiddenElements: true })).toBeNull());
  expect(onAsk).toHaveBeenCalledTimes(1);
  await act(async () => goBack());
  await screen.findByText("Dla kogo?");
});
