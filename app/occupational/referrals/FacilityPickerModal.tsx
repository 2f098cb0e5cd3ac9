import { StyleSheet } from "react-native";
import { ChoiceList } from "app/components/choices/ChoiceList";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { ListItemSelect } from "app/components/lists/ListItemSelect";
import { SelectModalWrapper } from "app/components/modals/SelectModalWrapper";
import type { Facility } from "app/core/entities/search";

type FacilityPickerModalProps = {
  openModal: boolean;
  filtersFacilities: Facility[];
  /** They couldn't be looked up. */
  hasFailed: boolean;
  handleFacilitySelect: (facility: Facility) => unknown;
  onRetry: () => unknown;
  onClose: () => void;
};

/** Asks where the examination is to take place. */
export const FacilityPickerModal = ({
  openModal,
  filtersFacilities,
  hasFailed,
  handleFacilitySelect,
  onRetry,
  onClose,
}: FacilityPickerModalProps) => (
  <SelectModalWrapper
    show={openModal}
    titleTx="occupationalMedicine.selectFacility"
    style={styles.card}
    onPressClose={onClose}
  >
    {hasFailed ? (
      <FailedLoad onRetry={onRetry} />
    ) : (
      <ChoiceList
        list={filtersFacilities}
        keyOf={({ id }) => id}
        renderItem={({ item }) => <ListItemSelect label={item.title} onPress={() => handleFacilitySelect(item)} />}
      />
    )}
  </SelectModalWrapper>
);

const styles = StyleSheet.create({ card: { maxHeight: "60%" } });
