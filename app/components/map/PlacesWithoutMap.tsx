import { createContext, type ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Text } from "app/components/texts/Text";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

/** Tells a marker to draw itself as a row, with the same press. */
export const IsListedContext = createContext(false);

/** Where there are no streets to tell the places apart, they stand in a list too. */
export const PlacesWithoutMap = ({ children }: { children: ReactNode }) => {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { maxHeight: height * 0.35 }]}>
      <Text preset="small" tx="content.mapMissing" style={styles.note} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: bottom }}>
        <IsListedContext value={true}>{children}</IsListedContext>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    ...SHADOW_LIGHT,
    paddingVertical: spacing.xs,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: palette.white,
  },
  note: { paddingHorizontal: spacing.s },
});
