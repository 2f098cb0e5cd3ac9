import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Spinner } from "app/components/screen/Spinner";
import { palette } from "app/core/theme/palette";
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
        <Spinner />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  veil: { flex: 1, alignItems: "center", justifyContent: "center" },
});
