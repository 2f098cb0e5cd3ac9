import { observer } from "mobx-react-lite";
import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** What stands one below the other, and two in a row where a wide window has the room. */
export const TwoColumns = observer(function TwoColumns({
  gap = spacing.s,
  children,
}: {
  gap?: number;
  children: ReactNode;
}) {
  const { isWebAndIsLargerScreen: isWide } = useStores().stores.layoutStore;
  return (
    <View style={[{ rowGap: gap }, isWide && twoColumns.row]}>
      {Children.map(children, (child) => child && <View style={isWide && twoColumns.half}>{child}</View>)}
    </View>
  );
});

export const twoColumns = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  half: { width: "49%" },
});
