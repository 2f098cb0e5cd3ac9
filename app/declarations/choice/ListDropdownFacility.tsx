import { StyleSheet, View } from "react-native";
import { choiceAmong } from "app/components/choices/choiceAmong";
import { DropDown, type DropDownProps } from "app/components/choices/DropDown";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Facility } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type ListDropdownFacilityProps = Omit<DropDownProps, "list" | "value" | "onChange"> & {
  options: Facility[];
  currentOption?: Facility | null;
  emptyTx?: TxKey;
  onChangeFacility?: (facility: Facility) => void;
  /** The map icon, where the facility has a place on the map. */
  showIcon?: boolean;
  onPressIcon?: () => void;
};

const toItem = ({ id, name }: Facility) => ({ value: id, label: name });

/** The choice of a facility, with the way to its place on the map. */
export const ListDropdownFacility = ({
  options,
  currentOption,
  emptyTx,
  onChangeFacility,
  showIcon = false,
  onPressIcon,
  ...dropDown
}: ListDropdownFacilityProps) => {
  if (options.length === 0 && emptyTx) return <Text preset="description" tx={emptyTx} />;
  return (
    <View style={styles.row}>
      <DropDown
        titleTx="modalList.facility"
        scrollEnabled
        numOfElements={5}
        // One that isn't chosen yet can still be.
        disableIfOneOption={Boolean(currentOption)}
        {...dropDown}
        {...choiceAmong(options, currentOption, toItem, onChangeFacility)}
        rootStyles={styles.dropDown}
      />
      {showIcon && (
        <Icon
          icon={Icons.MAP}
          size={24}
          accessibilityLabel={translate("map.showFacility")}
          style={styles.icon}
          onPress={onPressIcon}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  dropDown: { flex: 1 },
  icon: { tintColor: color.primary },
});
