import "app/insideParts";
import { FormProvider, useForm } from "react-hook-form";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { TextFieldAutocomplete } from "app/components/fields/TextFieldAutocomplete";
import { EMPTY_PLACE } from "app/core/entities/emptyAddress";

const places = Array.from({ length: 5000 }, (_, id) => ({ id, name: `Ulica Źródlana ${id + 1}` }));

/** A list to choose from that is as long as they get. */
export const LongPicker = () => {
  const form = useForm({ defaultValues: { place: EMPTY_PLACE } });
  return (
    <SafeAreaProvider>
      <FormProvider {...form}>
        <TextFieldAutocomplete
          inputName="place"
          inputLabel="details.street"
          placeholder="details.searchStreet"
          data={places}
          isReadyToOpen
          handleSetValue={(_, place) => form.setValue("place", place)}
        />
      </FormProvider>
    </SafeAreaProvider>
  );
};
