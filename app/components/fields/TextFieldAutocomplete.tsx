import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useRef, useState } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { AutocompleteList } from "app/components/fields/AutocompleteList";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { validateField } from "app/components/fields/validateField";
import { outOfReach } from "app/components/screen/outOfReach";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import type { NamedPlace } from "app/core/entities/account";
import { palette } from "app/core/theme/palette";
import { type TxKey, translate } from "app/core/translate";
import { isIOS } from "app/platform/flags";

type TextFieldAutocompleteProps = {
  /** The field of the surrounding form. A street is handed back whole, other things as {id, name}. */
  inputName: string;
  inputLabel?: TxKey;
  placeholder?: TxKey;
  data?: readonly NamedPlace[];
  /** Refreshes `data` each time the list opens. */
  getData?: () => Promise<unknown>;
  /** Whether the fields that this one depends on are filled. */
  isReadyToOpen?: boolean;
  handleSetValue: (inputName: string, value: NamedPlace) => void;
  noStreetInLocation?: boolean;
  isComplexValue?: boolean;
  inputColor?: string;
};

const STREET = "street";
const NOTHING: NamedPlace[] = [];
const SNAP_POINTS = [isIOS ? "80%" : "75%"];

class TextFieldAutocompleteLocalStore {
  loading = false;
  searchDescriptionText = "";

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setLoading(value: boolean) {
    this.loading = value;
  }

  setSearchDescriptionText(value: string) {
    this.searchDescriptionText = value;
  }
}

/** A form field whose value is chosen from a list that can be searched. */
export const TextFieldAutocomplete = observer(function TextFieldAutocomplete({
  inputName,
  inputLabel,
  placeholder,
  data = NOTHING,
  getData,
  isReadyToOpen = false,
  handleSetValue,
  noStreetInLocation = false,
  isComplexValue = true,
  inputColor = palette.lightGrey,
}: TextFieldAutocompleteProps) {
  const [local] = useState(() => new TextFieldAutocompleteLocalStore());
  const sheet = useRef<BottomSheetModalHandle>(null);
  const button = useRef<ViewInstance>(null);
  const openings = useRef(0);
  const value = useWatch({ name: inputName });
  const { errors } = useFormState({ name: inputName });
  const isStreet = inputName === STREET;

  const load = async () => {
    if (!getData) return;
    openings.current += 1;
    const opening = openings.current;
    local.setLoading(true);
    await getData();
    if (opening === openings.current) local.setLoading(false);
  };

  const open = () => {
    local.setSearchDescriptionText("");
    sheet.current?.present();
    // Its end isn't waited for: a list closed while it loads can be opened again at once.
    load();
  };

  const choose = useCallback(
    (item: NamedPlace) => {
      handleSetValue(inputName, isStreet ? item : { id: item.id, name: item.name });
      sheet.current?.dismiss();
    },
    [handleSetValue, inputName, isStreet],
  );

  // Without a value the message says the same.
  const missing = !value?.name && translate("fields.isRequired");
  const spoken = [translate(inputLabel), value?.name, errors[inputName]?.message ?? missing];
  return (
    <View>
      {/* Looks like a field, but is pressed as a whole. */}
      <View {...outOfReach(true)}>
        <FormRowTwoColumn
          name={inputName}
          labelTx={inputLabel}
          placeholderTx={placeholder}
          isComplexValue={isComplexValue}
          pressed={button}
          rules={{ validate: (value) => validateField(value, isStreet && noStreetInLocation) }}
        />
      </View>
      <Touchable
        ref={button}
        testID={inputName}
        accessibilityLabel={spoken.filter(Boolean).join(", ")}
        disabled={!isReadyToOpen}
        style={StyleSheet.absoluteFill}
        onPress={open}
      />
      <BottomSheetModal ref={sheet} snapPoints={SNAP_POINTS} label={placeholder && translate(placeholder)}>
        <AutocompleteList
          data={data}
          isLoading={local.loading}
          searchText={local.searchDescriptionText}
          onSearch={local.setSearchDescriptionText}
          placeholder={translate(placeholder)}
          inputColor={inputColor}
          onChoose={choose}
        />
      </BottomSheetModal>
    </View>
  );
});
