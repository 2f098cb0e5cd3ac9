import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { fitContainer, Gallery, type GalleryRefType, useImageResolution } from "react-native-zoom-toolkit";
import { Photo } from "app/components/media/Photo";
import { motionDuration } from "app/components/screen/reducedMotion";
import { useNativeDriver } from "app/platform/animationDriver";

type Picture = { url: string };

export type GalleryPagesHandle = {
  /** Brings the picture in from the side on which `direction` has it. */
  goTo: (index: number, direction: 1 | -1) => void;
};

type GalleryPagesProps = {
  ref: Ref<GalleryPagesHandle>;
  pictures: Picture[];
  initialIndex: number;
  onIndexChange: (index: number) => void;
};

const SLIDE = 250;
/** Small print on a photographed result can be read, and a double tap doesn't get lost in a corner. */
const MAX_SCALE = 4;

/** Pictures to swipe through and to zoom. */
export const GalleryPages = ({ ref, pictures, initialIndex, onIndexChange }: GalleryPagesProps) => {
  const gallery = useRef<GalleryRefType>(null);
  const [shift] = useState(() => new Animated.Value(0));
  const { width } = useWindowDimensions();

  useImperativeHandle(ref, () => ({
    goTo: (index, direction) => {
      gallery.current?.setIndex(index);
      shift.setValue(direction * width);
      Animated.timing(shift, { toValue: 0, duration: motionDuration(SLIDE), useNativeDriver }).start();
    },
  }));

  return (
    <GestureHandlerRootView style={styles.fill}>
      <Animated.View style={[styles.fill, { transform: [{ translateX: shift }] }]}>
        <Gallery
          ref={gallery}
          data={pictures}
          keyExtractor={({ url }, index) => `${index}${url}`}
          renderItem={({ url }) => <Page url={url} />}
          initialIndex={initialIndex}
          maxScale={MAX_SCALE}
          onIndexChange={onIndexChange}
        />
      </Animated.View>
    </GestureHandlerRootView>
  );
};

const Page = ({ url }: { url: string }) => {
  const screen = useWindowDimensions();
  const { resolution } = useImageResolution({ uri: url });
  const size = resolution ? fitContainer(resolution.width / resolution.height, screen) : screen;
  return <Photo source={{ uri: url }} resizeMode="contain" style={size} />;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
