import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps } from "react-native";
import { CarouselImageItem } from "app/components/media/CarouselImageItem";

type CarouselItemProps = Omit<ViewProps, "style"> & {
  imagePath?: string;
  index: number;
  style?: StyleProp<ImageStyle>;
};

export const CarouselItem = ({ imagePath, index, style, ...rest }: CarouselItemProps) => (
  <View {...rest} style={styles.slot}>
    {imagePath ? <CarouselImageItem imagePath={imagePath} index={index} style={style} /> : null}
  </View>
);

const styles = StyleSheet.create({ slot: { flex: 1 } });
