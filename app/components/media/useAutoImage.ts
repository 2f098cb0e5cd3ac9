import { useLayoutEffect, useState } from "react";
import { Image, PixelRatio } from "react-native";

type Headers = Record<string, string>;
type Size = [width: number, height: number];
type MaxSize = [maxWidth?: number, maxHeight?: number];

const round = PixelRatio.roundToNearestPixel;

/** Scales a picture to the room it may take, without changing its shape. */
export const fitImage = ([width, height]: Size, [maxWidth, maxHeight]: MaxSize): Size => {
  if (!width || !height) return [0, 0];
  if (maxWidth && maxHeight) {
    const scale = Math.min(maxWidth / width, maxHeight / height);
    return [round(width * scale), round(height * scale)];
  }
  if (maxWidth) return [maxWidth, round((maxWidth * height) / width)];
  if (maxHeight) return [round((maxHeight * width) / height), maxHeight];
  return [width, height];
};

/** The size at which to draw a remote picture: nothing until it is known. */
export const useAutoImage = (uri?: string, headers?: Headers, maxSize: MaxSize = []): Size => {
  const [size, setSize] = useState<Size>([0, 0]);

  useLayoutEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const keep = (width: number, height: number) => {
      if (isCurrent) setSize([width, height]);
    };
    const ignore = () => {};
    if (headers) Image.getSizeWithHeaders(uri, headers, keep, ignore);
    else Image.getSize(uri, keep, ignore);
    return () => {
      isCurrent = false;
    };
  }, [uri, headers]);

  return fitImage(size, maxSize);
};
