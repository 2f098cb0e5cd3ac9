import { useEffect, useState } from "react";
import { ActivityIndicator, Animated, StyleSheet, View } from "react-native";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";
import { useNativeDriver } from "app/platform/animationDriver";

type LoadingProps = { isLoading?: boolean; veilColor?: string };

/** An answer that comes sooner shows no spinner, which would only flash. */
const PATIENCE = 300;
const FADE = 150;

/** Covers its parent while something loads. It takes all touches at once, and shows itself a moment later. */
export const Loading = ({ isLoading, veilColor = palette.whiteOpacityHeavy }: LoadingProps) =>
  isLoading ? <Veil veilColor={veilColor} /> : null;

const Veil = ({ veilColor }: { veilColor: string }) => {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, delay: PATIENCE, duration: FADE, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  return (
    <View testID="loading" collapsable={false} style={styles.cover} onStartShouldSetResponder={() => true}>
      <Animated.View style={[styles.veil, { backgroundColor: veilColor, opacity }]}>
        <ActivityIndicator size="large" color={color.primary} accessibilityLabel={translate("overlays.loading")} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  veil: { flex: 1, alignItems: "center", justifyContent: "center" },
});
