import { render, screen } from "@testing-library/react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";

const nothing = () => {};

test("all that is pressed in a card says what the card is about, but not twice", async () => {
  await render(
    <NamedCard name="Umów wizytę u pediatry, Zofia">
      <Button text="Umów wizytę" onPress={nothing} />
      <Icon icon={Icons.TRASH_CAN_RED} onPress={nothing} />
      <Text text="Zofia" onPress={nothing} />
    </NamedCard>,
  );
  screen.getByRole("header", { name: "Umów wizytę u pediatry, Zofia" });
  screen.getByRole("button", { name: "Umów wizytę: Umów wizytę u pediatry, Zofia" });
  screen.getByRole("button", { name: "Usuń: Umów wizytę u pediatry, Zofia" });
  screen.getByRole("link", { name: "Zofia" });
});
