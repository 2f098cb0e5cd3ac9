import { useMemo } from "react";
import { Animated, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { CarouselItem } from "app/components/media/CarouselItem";
import { useLoop } from "app/components/media/useLoop";
import { DrawnLater } from "app/components/screen/DrawnLater";
import type { CmsEntry } from "app/core/entities/content";
import { getPictureAddress } from "app/core/helpers/getPictureAddress";
import { WINDOW_HEIGHT, WINDOW_WIDTH } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type AnimatedCarouselProps = { data: CmsEntry[] };

/** In widths of the window. */
const SHARE = WINDOW_WIDTH >= 500 ? 0.8 : 0.9;
const RATIO = 0.6;
const FULL_WIDTH = WINDOW_WIDTH >= 1200 ? 700 : WINDOW_WIDTH * SHARE;
/** The web version's ways in stand below the pictures, which mustn't push them out of a laptop's low window. */
const AROUND = 330;
const LEAST_HEIGHT = 150;
const HEIGHT = Math.min(FULL_WIDTH * RATIO, isWeb ? Math.max(WINDOW_HEIGHT - AROUND, LEAST_HEIGHT) : Infinity);
const WIDTH = HEIGHT / RATIO;
const AUTOPLAY_INTERVAL = 2500;
const DOT_SIZE = 25;
const DOTS_HEIGHT = DOT_SIZE + 2 * spacing.xxxs;

/** What the web version's page has drawn ahead suits windows of any size. */
const FULL_HEIGHT = WINDOW_WIDTH >= 1200 ? `${FULL_WIDTH * RATIO}px` : `${100 * SHARE * RATIO}vw`;
const ROOM = isWeb
  ? (`calc(min(${FULL_HEIGHT}, max(100vh - ${AROUND}px, ${LEAST_HEIGHT}px)) + ${DOTS_HEIGHT}px)` as `${number}%`)
  : HEIGHT + DOTS_HEIGHT;

/**
 * An endless strip of pictures that turns by itself. It stands on the first screen, so it is drawn with nothing but
 * what every screen has, and it keeps its room while the pictures are on their way.
 */
export const AnimatedCarousel = ({ data }: AnimatedCarouselProps) => (
  <View style={styles.carousel}>
    <DrawnLater>
      <Slides data={data} />
    </DrawnLater>
  </View>
);

const Slides = ({ data }: AnimatedCarouselProps) => {
  const { panHandlers, goTo, offsetOf } = useLoop({ count: data.length, width: WIDTH, interval: AUTOPLAY_INTERVAL });
  const offsets = useMemo(() => data.map((_, index) => offsetOf(index)), [data, offsetOf]);
  return (
    <>
      <View style={styles.strip} {...panHandlers}>
        {data.map((entry, index) => (
          <Animated.View key={entry.id} testID="slide" style={[StyleSheet.absoluteFill, slideStyle(offsets[index])]}>
            <CarouselItem imagePath={getPictureAddress(entry.attributes)} index={index} />
          </Animated.View>
        ))}
      </View>
      <View style={styles.dots}>
        {data.map((entry, index) => (
          <Touchable
            key={entry.id}
            accessibilityLabel={translate("content.slide", { number: index + 1, count: data.length })}
            style={styles.dotArea}
            onPress={() => goTo(index)}
          >
            <View style={styles.dot}>
              <Animated.View style={[styles.disc, discStyle(offsets[index])]} />
            </View>
          </Touchable>
        ))}
      </View>
    </>
  );
};

type Offset = ReturnType<ReturnType<typeof useLoop>["offsetOf"]>;

const slideStyle = (offset: Offset) => ({
  transform: [
    { translateX: Animated.multiply(offset, WIDTH) },
    { scale: offset.interpolate({ inputRange: [-1, 0, 1], outputRange: [0.9, 1, 0.9], extrapolate: "clamp" }) },
  ],
});

/** Each dot lets the disc out on one side while the next one takes it in on the other. */
const discStyle = (offset: Offset) => ({
  transform: [
    {
      translateX: offset.interpolate({
        inputRange: [-1, 0, 1],
        outputRange: [DOT_SIZE, 0, -DOT_SIZE],
        extrapolate: "clamp",
      }),
    },
  ],
});

/** Leaves the screen's vertical scrolling to the browser. */
const sidewaysOnly = { touchAction: "pan-y" } as ViewStyle;

const styles = StyleSheet.create({
  carousel: { width: "100%", height: ROOM, alignItems: "center", marginBottom: spacing.l },
  strip: { width: WIDTH, height: HEIGHT, overflow: "hidden", ...sidewaysOnly },
  // Each dot's touch area takes half of the gap of 10 on either side, and the margin of 4 above and below.
  dots: { flexDirection: "row", height: DOTS_HEIGHT },
  dotArea: { paddingHorizontal: 5, paddingVertical: spacing.xxxs },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    borderWidth: 1,
    borderColor: palette.pink,
    backgroundColor: palette.white,
    overflow: "hidden",
  },
  disc: {
    position: "absolute",
    top: 3,
    left: 3,
    width: DOT_SIZE - 8,
    height: DOT_SIZE - 8,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: palette.pink,
  },
});
