import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "app/components/buttons/Button";
import { column } from "app/components/screen/pageContent";
import { Announcement } from "app/components/texts/Announcement";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";

const SHOWN_FOR = 7000;

/** Lies over the end of the screen until it is closed or its time is over. */
export const CopiedNotice = ({ onDismiss }: { onDismiss: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    const timer = setTimeout(onDismiss, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [onDismiss]);
  return (
    <View style={[styles.notice, { bottom: bottom + spacing.s }]}>
      <Announcement preset="smallWhite" tx="myBenefits.copyCodeSuccessMessage" style={styles.text} />
      <Button preset="transparent" tx="myBenefits.closeButtonLabel" textStyle={styles.button} onPress={onDismiss} />
    </View>
  );
};

const styles = StyleSheet.create({
  notice: {
    ...column,
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: spacing.s,
    borderRadius: rounding.xxs,
    backgroundColor: palette.black3,
  },
  text: { flex: 1 },
  button: { color: palette.orange },
});
