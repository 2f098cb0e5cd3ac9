import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type FieldValues, FormProvider, type UseFormReturn, useWatch } from "react-hook-form";
import { type TextInputInstance, View } from "react-native";
import { Checkbox } from "app/components/choices/Checkbox";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { formatPostalCode } from "app/components/fields/formatPostalCode";
import { TextFieldAutocomplete } from "app/components/fields/TextFieldAutocomplete";
import { type AddressFields, useAddressFields } from "app/components/fields/useAddressFields";
import {
  local1ValidationRules,
  local2ValidationRules,
  postalValidationRules,
} from "app/components/fields/validationRules";
import { Loading } from "app/components/screen/Loading";
import type { NamedPlace } from "app/core/entities/account";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { type TxKey, translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type FormAddressProps<Fields extends FieldValues> = {
  /** Holds the `AddressFields`. */
  form: UseFormReturn<Fields>;
  /** The caller writes whole addresses into the form, with streets of either kind. */
  isCopyParentAddressChecked?: boolean;
};

const veilColor = color.transparentHex({ hex: color.background, alpha: 0.8 });

/** The places that follow from the code can't be typed, so without them the address would stay incomplete. */
const codeRules = {
  ...postalValidationRules,
  validate: {
    ...postalValidationRules.validate,
    isFound: (_: string, { voivodeship }: FieldValues) =>
      Boolean(voivodeship.name) || translate("editUserData.invalidOrNotFound"),
  },
};

/** Takes the place of the rule that the same field has while it is chosen from a list. */
const unchecked = { validate: () => true };

/** A Polish postal address: the postal code fills in what follows from it, and lists offer the rest. */
export const FormAddress = observer(function FormAddress<Fields extends FieldValues>({
  isCopyParentAddressChecked = false,
  ...props
}: FormAddressProps<Fields>) {
  const form = props.form as unknown as UseFormReturn<AddressFields>;
  const { control } = form;
  const fields = useAddressFields(form, isCopyParentAddressChecked);
  const { noStreetInLocation, region, regionLookup, streets } = fields.local;
  const postalInput = useRef<TextInputInstance>(null);
  const [code, municipality, city] = useWatch({ control, name: ["code", "municipality", "city"] });

  const changePostalCode = (text: string) => {
    const formatted = formatPostalCode(text, code);
    form.setValue("code", formatted, { shouldDirty: true });
    if (formatted === code) return;
    if (formatted.length === 6) {
      form.clearErrors("code");
      // A phone's keyboard would cover what follows from the code. In a browser the field keeps the focus, for Tab to go on
      // from and an alert to give back.
      if (!isWeb) postalInput.current?.blur();
    }
    fields.handlePostalCodeChange(formatted);
  };

  const hasMunicipality = Boolean(code && municipality.name);

  return (
    <FormProvider {...form}>
      <View>
        <FormRowTwoColumn
          name="code"
          labelTx="editUserData.obligatoryPostalField"
          forwardedRef={postalInput}
          keyboardType="number-pad"
          autoComplete="postal-code"
          maxLength={6}
          returnKeyType="done"
          iconMode={code ? "clear" : "none"}
          onClearPress={fields.clearPostalCode}
          rules={codeRules}
          extraOnChange={changePostalCode}
        />
        <View {...{ inert: regionLookup.isLoading }}>
          <ReadOnlyPlace name="voivodeship" labelTx="details.voivodeship" />
          <Place
            name="county"
            labelTx="details.county"
            searchTx="details.county"
            places={region.counties}
            isReadyToOpen
            onChoose={fields.handleSetValue}
          />
          <Place
            name="municipality"
            labelTx="details.municipalitie"
            searchTx="details.searchMunicipalitie"
            places={region.municipalities}
            isReadyToOpen={Boolean(code)}
            onChoose={fields.handleSetValue}
          />
          <Place
            name="city"
            labelTx="details.city"
            searchTx="details.searchCity"
            places={region.cities}
            isReadyToOpen={hasMunicipality}
            onChoose={fields.handleSetValue}
          />
          {noStreetInLocation ? (
            <FormRowTwoColumn
              name="street"
              labelTx="details.street"
              placeholderTx="details.searchStreet"
              autoCapitalize="words"
              rules={unchecked}
              next="local1"
            />
          ) : (
            <TextFieldAutocomplete
              inputName="street"
              inputLabel="details.street"
              placeholder="details.searchStreet"
              data={streets}
              getData={fields.getStreetFetcher}
              isReadyToOpen={hasMunicipality && Boolean(city.name)}
              handleSetValue={(_, value) => fields.handleSetValue("street", value)}
            />
          )}
          <Checkbox
            tx="details.noStreetInLocation"
            multiline
            value={noStreetInLocation}
            onToggle={fields.handleSetNoStreetInLocation}
          />
          <FormRowTwoColumn
            name="local1"
            labelTx="editUserData.obligatoryHomeNumberField"
            rules={local1ValidationRules}
            next="local2"
          />
          <FormRowTwoColumn
            name="local2"
            labelTx="editUserData.apartmentNumber"
            returnKeyType="done"
            rules={local2ValidationRules}
          />
          <Loading isLoading={regionLookup.isLoading} veilColor={veilColor} />
        </View>
      </View>
    </FormProvider>
  );
});

type PlaceProps = {
  name: "county" | "municipality" | "city";
  labelTx: TxKey;
  searchTx: TxKey;
  places: NamedPlace[];
  isReadyToOpen: boolean;
  onChoose: (name: PlaceProps["name"], value: NamedPlace) => void;
};

/** Offers a choice only where the postal code leaves one. */
const Place = ({ name, labelTx, searchTx, places, isReadyToOpen, onChoose }: PlaceProps) =>
  places.length > 1 ? (
    <TextFieldAutocomplete
      inputName={name}
      inputLabel={labelTx}
      placeholder={searchTx}
      data={places}
      isReadyToOpen={isReadyToOpen}
      handleSetValue={(_, value) => onChoose(name, value)}
    />
  ) : (
    <ReadOnlyPlace name={name} labelTx={labelTx} />
  );

const ReadOnlyPlace = ({ name, labelTx }: { name: string; labelTx: TxKey }) => (
  <FormRowTwoColumn
    name={name}
    labelTx={labelTx}
    isComplexValue
    disabled
    disabledColor={palette.grey3}
    rules={unchecked}
  />
);
