import { act, screen, waitFor } from "@testing-library/react-native";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { Text } from "app/components/texts/Text";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";

const Asking = () => (
  <ModalWindow visible label="Pytanie">
    <Text text="Dla kogo?" />
  </ModalWindow>
);
const renderStack = prepareStack({ Home: { screen: Asking }, FaqMenu: nothing });

test("a screen's question doesn't lie over another screen, and waits for the patient to come back", async () => {
  await renderStack();
  await screen.findByText("Dla kogo?");
  await act(async () => navigate("FaqMenu"));
  await waitFor(() => expect(screen.queryByText("Dla kogo?", { includeHiddenElements: true })).toBeNull());
  await act(async () => goBack());
  await screen.findByText("Dla kogo?");
});
