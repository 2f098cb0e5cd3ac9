import type { Control, FieldValues, Path } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { useCreateMemoizedAccessory } from "app/components/fields/useCreateMemoizedAccessory";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

type MapSearchbarProps<Fields extends FieldValues> = {
  /** Of a form with the field "facilityName". */
  control: Control<Fields>;
  /** Gives what the form keeps for the typed text. */
  onChangeText: (text: string) => unknown;
  onFocus?: () => void;
  onBlur?: () => void;
  onIconPress: () => void;
};

/** The way back and the search for a facility, over a map. */
export const MapSearchbar = <Fields extends FieldValues>({
  control,
  onChangeText,
  onFocus,
  onBlur,
  onIconPress,
}: MapSearchbarProps<Fields>) => {
  const SearchIcon = useCreateMemoizedAccessory({
    icon: Icons.SEARCH_GRAY,
    style: styles.searchIcon,
    containerStyle: styles.searchIconArea,
  });
  return (
    <View style={styles.bar}>
      <Icon
        icon={Icons.LEFT_ARROW}
        size={20}
        style={styles.backIcon}
        containerStyle={styles.back}
        onPress={onIconPress}
      />
      <ControlledTextField
        control={control}
        name={"facilityName" as Path<Fields>}
        placeholderTx="search.searchBarPlaceholder"
        withFloatingPlaceholder={false}
        LeftAccessory={SearchIcon}
        controlFieldValue={onChangeText}
        containerStyle={styles.field}
        onFocus={onFocus}
        onBlur={onBlur}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 20, left: 10, right: 10, flexDirection: "row", alignItems: "flex-start" },
  back: {
    ...SHADOW_LIGHT,
    width: 44,
    height: 52,
    marginRight: spacing.xxs,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.white,
  },
  backIcon: { tintColor: color.border },
  searchIcon: { tintColor: palette.grey },
  searchIconArea: { marginLeft: spacing.xs },
  field: { flex: 1 },
});
