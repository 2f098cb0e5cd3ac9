import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { TextFieldSearch } from "app/components/fields/TextFieldSearch";
import type { TypedSearch } from "app/core/TypedSearch";
import { spacing } from "app/core/theme/spacing";

type ServiceSearchHeaderProps = {
  typed: TypedSearch;
  /** What else tells the wanted services from the others. */
  children: ReactNode;
};

/** Above a list of services: what the patient looks for there. */
export const ServiceSearchHeader = observer(function ServiceSearchHeader({
  typed,
  children,
}: ServiceSearchHeaderProps) {
  return (
    <View style={styles.controls}>
      <TextFieldSearch
        value={typed.inputText}
        placeholderTx="search.searchServices"
        withFloatingPlaceholder={false}
        onChangeText={typed.setInputText}
        clearOnPress={typed.clear}
      />
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ controls: { gap: spacing.xs, paddingVertical: spacing.s } });
