import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ContextType } from "react";
import { FormProvider, useForm } from "react-hook-form";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { FormRowTwoColumn, type FormRowTwoColumnProps } from "app/components/fields/FormRowTwoColumn";
import { PinCodeField } from "app/components/fields/PinCodeField";
import { TextField } from "app/components/fields/TextField";
import { emailValidationRules } from "app/components/fields/validationRules";

const Form = ({ value = "", ...field }: Omit<FormRowTwoColumnProps, "name"> & { value?: unknown }) => (
  <FormProvider {...useForm({ mode: "onChange", defaultValues: { field: value } })}>
    <FormRowTwoColumn {...field} name="field" />
  </FormProvider>
);

test("a password is hidden until its eye is pressed, whatever else stands at the field's end", async () => {
  await render(<TextField placeholder="Hasło" value="tajne" isSecure RightAccessory={() => null} />);
  expect(screen.getByLabelText("Hasło").props.secureTextEntry).toBe(true);
  await fireEvent.press(screen.getByLabelText("Pokaż hasło"));
  expect(screen.getByLabelText("Hasło").props.secureTextEntry).toBe(false);
});

test.each([
  ["a name in the field", <TextField key="" placeholder="Imię" value="Anna" />],
  ["a name above it", <TextField key="" label="Imię" placeholder="np. Jan" value="Anna" />],
  ["a PIN's name", <PinCodeField key="" value="12" setValue={() => {}} labelTx="fields.pin" />],
])("a filled field has its name also where TalkBack looks for it: %s", async (_, field) => {
  await render(field);
  const { accessibilityLabel, placeholder } = screen.getByLabelText(/^(Imię|Kod PIN|PIN)/).props;
  expect(placeholder).toBe(accessibilityLabel);
});

test.each([{ status: "disabled" as const }, { editable: false }])("%j takes no text", async (props) => {
  await render(<TextField placeholder="Imię" {...props} />);
  expect(screen.getByLabelText("Imię").props.editable).toBe(false);
});

test("a form's field keeps the mapped text and says which rule it breaks", async () => {
  const values: unknown[] = [];
  // biome-ignore lint/correctness/noComponentHookFactories: drawn once, by this test.
  const EmailForm = () => {
    const { control, watch } = useForm({ mode: "onChange", defaultValues: { email: "" } });
    values.push(watch("email"));
    const toKeep = (text: string) => text.toLowerCase();
    return (
      <ControlledTextField
        control={control}
        name="email"
        placeholderTx="auth.EmailAddress"
        rules={emailValidationRules}
        controlFieldValue={toKeep}
      />
    );
  };
  await render(<EmailForm />);
  await fireEvent.changeText(screen.getByLabelText("Adres e-mail"), "ANNA");
  expect(values.at(-1)).toBe("anna");
  expect(screen.getByText("Niepoprawny format e-mail")).toBeVisible();
  await fireEvent.changeText(screen.getByLabelText("Adres e-mail"), "ANNA@ZEL.PL");
  expect(screen.queryByText("Niepoprawny format e-mail")).toBeNull();
});

test("a row shows its tick only while the typed text is correct", async () => {
  await render(<Form label="Kod" iconMode="correctFail" correctRuleFunction={(text) => text.length === 3} />);
  const tick = () => screen.queryByLabelText("Wartość poprawna");
  expect(tick()).toBeNull();
  await fireEvent.changeText(screen.getByLabelText("Kod"), "123");
  expect(tick()).not.toBeNull();
  await fireEvent.changeText(screen.getByLabelText("Kod"), "1234");
  expect(tick()).toBeNull();
});

test("a row shows the name of a chosen record, which can't be typed over", async () => {
  await render(<Form label="Miejscowość" isComplexValue value={{ id: 7, name: "Łódź" }} />);
  expect(screen.getByLabelText("Miejscowość").props).toMatchObject({ value: "Łódź", editable: false });
});

test("a row outside a form draws nothing", async () => {
  await render(<FormRowTwoColumn name="field" label="Kod" />);
  expect(screen.queryByLabelText("Kod")).toBeNull();
});

test("a password left readable is hidden again after its screen is left", async () => {
  jest.useFakeTimers();
  let leaveScreen = () => {};
  const addListener = (_event: string, listener: () => void) => {
    leaveScreen = listener;
    return () => {};
  };
  await render(
    <NavigationContext.Provider value={{ addListener } as unknown as ContextType<typeof NavigationContext>}>
      <Form label="Hasło" iconMode="password" value="tajne" />
    </NavigationContext.Provider>,
  );
  await fireEvent.press(screen.getByTestId("passwordEyeIcon"));
  expect(screen.getByLabelText("Hasło").props.secureTextEntry).toBe(false);
  leaveScreen();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByLabelText("Hasło").props.secureTextEntry).toBe(true);
  jest.useRealTimers();
});

test("a field says that it is required, and then what is wrong, to screen readers too", async () => {
  await render(<Form label="E-mail" rules={emailValidationRules} />);
  const field = () => screen.getByLabelText("E-mail");
  expect(field()).toHaveProp("accessibilityHint", "Pole wymagane");
  await fireEvent.changeText(field(), "anna");
  expect(field()).toHaveProp("accessibilityHint", "Niepoprawny format e-mail");
});
