import { lazy, Suspense, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touchable } from "app/components/buttons/Touchable";
import type { GalleryPagesHandle } from "app/components/media/GalleryPages";
import { HEADER_HEIGHT, HeaderGallery } from "app/components/media/HeaderGallery";
import { FullScreenWindow } from "app/components/modals/FullScreenWindow";
import { Spinner } from "app/components/screen/Spinner";
import { useAnimatedFlag } from "app/components/screen/useAnimatedFlag";
import { useLateEnd } from "app/components/screen/useLateEnd";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { SaveFileType } from "app/core/entities/document";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type Picture = { url: string };

type PhotoGalleryProps<File extends Picture> = {
  documentFilesImage: File[];
  initialIndex: number;
  isGalleryOpen: boolean;
  hideGallery: () => void;
  onPressSave?: (file: File, hideGallery: () => void) => unknown;
  /** Shows the counter and the buttons to the neighbouring pictures. */
  infoVisible?: boolean;
};

const ANIMATION_DURATION = 250;

/** Zooming takes libraries that weigh more than all the rest of the kit. */
const GalleryPages = lazy(() =>
  import("app/components/media/GalleryPages").then((module) => ({ default: module.GalleryPages })),
);

/** The pictures of a record, full screen. */
export const PhotoGallery = <File extends Picture>(props: PhotoGalleryProps<File>) => (
  <FullScreenWindow visible={props.isGalleryOpen} label={translate("content.pictures")} onClose={props.hideGallery}>
    <OpenGallery {...props} />
  </FullScreenWindow>
);

const OpenGallery = <File extends Picture>({
  documentFilesImage: pictures,
  initialIndex,
  hideGallery,
  onPressSave,
  infoVisible = false,
}: PhotoGalleryProps<File>) => {
  const [index, setIndex] = useState(initialIndex);
  const pages = useRef<GalleryPagesHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  const opacity = useAnimatedFlag(infoVisible, { duration: ANIMATION_DURATION });
  const isInfoDrawn = useLateEnd(infoVisible, ANIMATION_DURATION);

  const step = (by: 1 | -1) => pages.current?.goTo((index + by + pictures.length) % pictures.length, by);
  const save = () => {
    if (!pictures[index]) return undefined;
    trackEvent("save_file", { type: SaveFileType.TEST_RESULT_IMAGE });
    return onPressSave?.(pictures[index], hideGallery);
  };

  const stepWithKeys = ({ nativeEvent }: { nativeEvent: { key: string } }) => {
    if (nativeEvent.key === "ArrowLeft") step(-1);
    if (nativeEvent.key === "ArrowRight") step(1);
  };

  return (
    <View style={styles.gallery} onKeyDown={stepWithKeys}>
      <Suspense fallback={<Spinner color={palette.white} style={styles.pages} />}>
        <GalleryPages ref={pages} pictures={pictures} initialIndex={initialIndex} onIndexChange={setIndex} />
      </Suspense>
      <View style={[styles.top, { paddingTop: top }]}>
        <HeaderGallery hideGallery={hideGallery} onSave={save} />
        {isInfoDrawn && (
          <Animated.View pointerEvents="none" style={[styles.bar, styles.counter, { opacity }]}>
            <Announcement
              onlyChanges
              preset="sectionWhite"
              tx="video.photoGallery.of"
              txOptions={{ currentIndex: index + 1, imagesDataLength: pictures.length }}
              style={styles.words}
            />
          </Animated.View>
        )}
      </View>
      {isInfoDrawn && (
        <Animated.View
          style={[styles.bar, styles.steps, { opacity, height: HEADER_HEIGHT + bottom, paddingBottom: bottom }]}
        >
          <Step tx="video.photoGallery.previous" onPress={() => step(-1)} />
          <Step tx="video.photoGallery.next" onPress={() => step(1)} />
        </Animated.View>
      )}
    </View>
  );
};

const Step = ({ tx, onPress }: { tx: TxKey; onPress: () => void }) => (
  <Touchable style={styles.step} onPress={onPress}>
    <Text preset="sectionWhite" tx={tx} style={styles.words} />
  </Touchable>
);

const styles = StyleSheet.create({
  gallery: { flex: 1, backgroundColor: "black" },
  pages: { flex: 1 },
  top: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: "black" },
  bar: { backgroundColor: palette.shadowColor },
  counter: { position: "absolute", top: "100%", left: 0, right: 0, alignItems: "center" },
  steps: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    justifyContent: "space-between",
  },
  // White on a white picture would be lost.
  words: { textShadowColor: "black", textShadowRadius: 6 },
  step: { justifyContent: "center", paddingHorizontal: spacing.s },
});
