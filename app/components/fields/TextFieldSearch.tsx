import { StyleSheet, View } from "react-native";
import { TextField, type TextFieldProps } from "app/components/fields/TextField";
import { useCreateMemoizedAccessory } from "app/components/fields/useCreateMemoizedAccessory";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type TextFieldSearchProps = TextFieldProps & { value: string; clearOnPress?: () => void };

export const TextFieldSearch = ({ clearOnPress, ...field }: TextFieldSearchProps) => {
  const SearchIcon = useCreateMemoizedAccessory({ icon: Icons.SEARCH_GRAY, containerStyle: styles.start });
  const ClearIcon = useCreateMemoizedAccessory({
    icon: Icons.CLOSE,
    size: 15,
    containerStyle: styles.end,
    labelTx: "fields.clear",
    onPress: clearOnPress,
  });
  return (
    <View style={styles.block}>
      <TextField
        inputWrapperStyle={styles.content}
        style={styles.content}
        containerStyle={styles.field}
        LeftAccessory={SearchIcon}
        RightAccessory={field.value ? ClearIcon : undefined}
        // A phone's keyboard would cover what was found.
        blurOnSubmit
        {...field}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { minHeight: 56 },
  field: { marginBottom: spacing.xxxs },
  content: { alignItems: "center", backgroundColor: palette.lighterGrey3 },
  start: { marginStart: spacing.s },
  end: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: spacing.s },
});
