/*
 * Draws one page of form controls in sections that do not depend on each other: each keeps its own
 * useState values or its own form from useAppForm, so typing in one never alters another. A live
 * control gets its value and setter directly, or is tied to a form by a control prop, a form prop
 * or the FormProvider around it; other controls have a fixed value that holds one state still. The
 * buttons run a form's validation with an empty success handler, so a valid form is neither sent
 * nor stored.
 */
import { useState } from "react";
import { FormProvider } from "react-hook-form";
import { View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { CheckableAccordion } from "app/components/choices/CheckableAccordion";
import { Checkbox } from "app/components/choices/Checkbox";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { Switch } from "app/components/choices/Switch";
import { SwitchRow } from "app/components/choices/SwitchRow";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { FormAddress } from "app/components/fields/FormAddress";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { PinCodeField } from "app/components/fields/PinCodeField";
import { TextField } from "app/components/fields/TextField";
import { TextFieldAutocomplete } from "app/components/fields/TextFieldAutocomplete";
import { TextFieldSearch } from "app/components/fields/TextFieldSearch";
import {
  currentPasswordValidationRules,
  emailValidationRules,
  peselValidationRules,
} from "app/components/fields/validationRules";
import { KitSection } from "app/components/kit/KitSection";
import { EMPTY_ADDRESS, EMPTY_PLACE } from "app/core/entities/emptyAddress";
import { validatePesel } from "app/core/helpers/pesel";
import { useAppForm } from "app/core/helpers/useAppForm";

/**
 * Mixes two fields bound to a form with plain TextFields. The plain ones get no change handler,
 * and three of them have a fixed value, so they keep showing the state they were given, such as
 * the error status on the shortened number 600 700.
 */
const Fields = () => {
  // Both values start empty, so pressing the button at once runs the e-mail and password rules on
  // empty strings. handleSubmit only builds the submit function, which is why the button also
  // calls its result.
  const { control, handleSubmit } = useAppForm({ defaultValues: { login: "", password: "" } });
  // Starts filled so that there is text to clear. Typing and the clear handler write the same
  // state.
  const [search, setSearch] = useState("kardiolog");
  return (
    <KitSection title="Pola">
      <ControlledTextField
        control={control}
        name="login"
        placeholderTx="auth.EmailAddress"
        keyboardType="email-address"
        rules={emailValidationRules}
      />
      <ControlledTextField
        control={control}
        name="password"
        placeholderTx="auth.enterPassword"
        isSecure
        rules={currentPasswordValidationRules}
      />
      <Button text="Sprawdź" onPress={() => handleSubmit(() => {})()} />
      <TextField label="Numer telefonu" value="600 700 800" helper="Wyślemy na niego kod" />
      <TextField label="Numer telefonu" value="600 700" status="error" helper="Nieprawidłowy numer telefonu" />
      <TextField placeholder="Pole wyłączone" status="disabled" value="Nie można zmienić" />
      <TextField placeholder="Twoja wiadomość" multiline />
      <TextFieldSearch
        value={search}
        placeholderTx="search.searchBarPlaceholder"
        onChangeText={setSearch}
        clearOnPress={() => setSearch("")}
      />
    </KitSection>
  );
};

/**
 * The rows are not handed the form as a prop, so FormProvider has to stay around them to put it in
 * their context. The name of a row must match a key of defaultValues for it to start with that
 * value.
 */
const FormRows = () => {
  // This section has no submit button, so onChange mode is what gets the rules run, on each edit
  // of a field. The city value is an object with an id and a name rather than a string, and its
  // row carries isComplexValue.
  const form = useAppForm({
    mode: "onChange",
    defaultValues: {
      email: "",
      password: "Dlugiehaslo1!",
      pesel: "",
      city: { id: 1, name: "Konstancin-Jeziorna" },
      long: "",
    },
  });
  // The pesel row is given two checks: its rules belong to the form's validation, while
  // validatePesel goes to the row itself along with the correctFail icon mode.
  return (
    <FormProvider {...form}>
      <KitSection title="Wiersze formularza">
        <FormRowTwoColumn
          name="email"
          labelTx="auth.email"
          placeholderTx="auth.EmailAddress"
          rules={emailValidationRules}
        />
        <FormRowTwoColumn name="password" labelTx="auth.password" iconMode="password" />
        <FormRowTwoColumn
          name="pesel"
          labelTx="auth.pesel"
          iconMode="correctFail"
          keyboardType="number-pad"
          maxLength={11}
          correctRuleFunction={validatePesel}
          rules={peselValidationRules}
        />
        <FormRowTwoColumn name="city" labelTx="details.city" isComplexValue disabled />
        <FormRowTwoColumn name="long" label="Numer dokumentu potwierdzającego tożsamość opiekuna" iconMode="clear" />
      </KitSection>
    </FormProvider>
  );
};

const Ticks = () => {
  // One flag drives four controls, two of them inverted: while it is true the first checkbox and
  // the SwitchRow are on, and the linked checkbox and the lone Switch are off. The two checkboxes
  // with the long text have a fixed value, so their own tick does not follow it.
  const [isOn, setIsOn] = useState(true);
  // The required consent starts unticked and the optional one ticked, so the button can be tried
  // at once on a form that lacks a required consent.
  const { control, handleSubmit } = useAppForm({ defaultValues: { terms: false, marketing: true } });
  const long = "Wyrażam zgodę na przetwarzanie moich danych osobowych w celu założenia i prowadzenia konta.";
  return (
    <KitSection title="Zgody i przełączniki">
      <Checkbox text="Zaznaczone" value={isOn} onToggle={setIsOn} />
      <Checkbox text="Z odnośnikiem" link="https://example.com" value={!isOn} onToggle={() => setIsOn(!isOn)} />
      <Checkbox text={long} multiline circle isError value onToggle={setIsOn} />
      <Checkbox text={long} value={false} disabled onToggle={setIsOn} />
      <SwitchRow
        titleTx="settings.biometricData"
        descriptionTx="settings.biometricLogin"
        value={isOn}
        onToggle={setIsOn}
      />
      <Switch accessibilityLabel="Logowanie odciskiem palca" value={!isOn} onToggle={() => setIsOn(!isOn)} />
      <CheckableAccordion
        control={control}
        name="terms"
        isRequired
        label='Znam i akceptuję <a href="https://example.com">regulamin Strefy Pacjenta</a>'
        expandedText={`${long} ${long}`}
      />
      <CheckableAccordion control={control} name="marketing" label={long} appendText="Zgodę można wycofać." />
      <Button text="Sprawdź zgody" onPress={handleSubmit(() => {})} />
    </KitSection>
  );
};

/**
 * Splits at each single space and uses the word as both label and value, so a label cannot contain
 * a space: "Jeden Dwa Trzy" gives three segments.
 */
const toSegments = (labels: string) => labels.split(" ").map((label) => ({ label, value: label }));

const Segments = () => {
  // Shared by the four controls that spread the object below, so choosing a segment in one moves
  // the others too. The remaining two get a fixed selectedIndex, null for no selection and 1 for
  // the disabled one.
  const [index, setIndex] = useState<number | null>(0);
  const control = {
    selectedIndex: index,
    // The index is read from nativeEvent, so a control used here has to report changes in that
    // event shape.
    onChange: ({ nativeEvent }: { nativeEvent: { selectedSegmentIndex: number } }) =>
      setIndex(nativeEvent.selectedSegmentIndex),
  };
  return (
    <KitSection title="Zakładki">
      <SegmentedControl values={toSegments("Nadchodzące Historia")} {...control} />
      <SegmentedControl values={toSegments("Wszystkie Dokumentacja Rozliczenia")} {...control} />
      <SegmentedControl values={toSegments("Jeden Dwa Trzy")} selectedIndex={null} />
      <SegmentedControl
        values={toSegments("Biały Szary")}
        {...control}
        tintColor=""
        activeFontStyle={{ color: "black" }}
      />
      <SegmentedControl values={toSegments("Wyłączone Zakładki")} selectedIndex={1} enabled={false} />
      <SegmentedControl gridMode values={toSegments("Konsultacje Badania Szczepienia Rehabilitacja")} {...control} />
    </KitSection>
  );
};

const Pins = () => {
  // Starts with two digits to show a partly filled field. The second field has its own state, so
  // the two can be filled separately.
  const [pin, setPin] = useState("12");
  const [quickPin, setQuickPin] = useState("");
  return (
    <KitSection title="PIN">
      <PinCodeField labelTx="auth.setNewPin" value={pin} setValue={setPin} withBlurOnFulfill={false} />
      <PinCodeField labelTx="auth.enterPin" value={quickPin} setValue={setQuickPin} withMask={false} />
    </KitSection>
  );
};

/**
 * criteriaMode "all" makes the form collect every failed rule of a field instead of stopping at
 * the first, and onChange mode refreshes that set as the password is typed.
 */
const NewPassword = () => (
  <KitSection title="Nowe hasło">
    <FormNewPassword
      withCurrentPassword
      form={useAppForm({ mode: "onChange", criteriaMode: "all", defaultValues: { password: "", repeatPassword: "" } })}
    />
  </KitSection>
);

const Address = () => {
  // FormAddress receives this form as a prop, and the button validates the same object, so both
  // must keep using one form.
  const form = useAppForm({ defaultValues: EMPTY_ADDRESS });
  return (
    <KitSection title="Adres">
      <FormAddress form={form} />
      <Button text="Sprawdź adres" onPress={() => form.handleSubmit(() => {})()} />
    </KitSection>
  );
};

/**
 * Built once when the module loads, so each render passes the same array. Ids start at 0 and names
 * at 1: id 0 is number 1 and id 4999 is number 5000.
 */
const manyPlaces = Array.from({ length: 5000 }, (_, id) => ({ id, name: `Łódź, ulica Źródlana ${id + 1}` }));

const LongList = () => {
  // The form holds the whole chosen place, not just its id. The autocomplete reports a choice
  // through handleSetValue, whose second argument is written to the form here.
  const form = useAppForm({ defaultValues: { place: EMPTY_PLACE } });
  return (
    <KitSection title="Długa lista">
      <FormProvider {...form}>
        <TextFieldAutocomplete
          inputName="place"
          inputLabel="details.city"
          placeholder="details.searchCity"
          data={manyPlaces}
          isReadyToOpen
          handleSetValue={(_, place) => form.setValue("place", place)}
        />
      </FormProvider>
    </KitSection>
  );
};

/** Everything that is typed, ticked or chosen, in its states. */
export const InputsKit = () => (
  <View>
    <Pins />
    <Ticks />
    <Segments />
    <Fields />
    <FormRows />
    <NewPassword />
    <Address />
    <LongList />
  </View>
);
