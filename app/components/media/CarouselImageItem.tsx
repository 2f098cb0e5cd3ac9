import { useState } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import { Photo } from "app/components/media/Photo";

type CarouselImageItemProps = { imagePath: string; index?: number; style?: StyleProp<ImageStyle> };

/** One picture of the carousel. It keeps its first address, so that a reload of the list makes nothing blink. */
export const CarouselImageItem = ({ imagePath, index = 0, style }: CarouselImageItemProps) => {
  const [source] = useState({ uri: imagePath });
  return (
    <View style={styles.frame}>
      <Photo key={index} source={source} style={[styles.picture, style]} />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: 8, overflow: "hidden" },
  picture: { position: "absolute", width: "100%", height: "100%" },
});
