import { fireEvent, render, screen } from "@testing-library/react-native";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { useAppForm } from "app/core/helpers/useAppForm";

const Section = () => (
  <FormNewPassword
    form={useAppForm({ mode: "onChange", criteriaMode: "all", defaultValues: { password: "", repeatPassword: "" } })}
  />
);

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const countRules = (state: string) => screen.queryAllByText(new RegExp(` – ${state}$`)).length;

test("the checklist judges each rule while a password is there", async () => {
  await render(<Section />);
  expect([countRules("spełnione"), countRules("niespełnione")]).toEqual([0, 0]);
  await type("Nowe hasło", "a");
  expect([countRules("spełnione"), countRules("niespełnione")]).toEqual([1, 4]);
  await type("Nowe hasło", "Dlugiehaslo1!");
  expect([countRules("spełnione"), countRules("niespełnione")]).toEqual([5, 0]);
  await type("Nowe hasło", "");
  expect([countRules("spełnione"), countRules("niespełnione")]).toEqual([0, 0]);
});

test("a repetition that differs is reported until either field is mended", async () => {
  const message = () => screen.queryByText("Hasła nie zgadzają się, spróbuj ponownie");
  await render(<Section />);
  await type("Nowe hasło", "Dlugiehaslo1");
  await type("Powtórz nowe hasło", "Dlugiehaslo1!");
  expect(message()).not.toBeNull();
  await type("Nowe hasło", "Dlugiehaslo1!");
  expect(message()).toBeNull();
});
