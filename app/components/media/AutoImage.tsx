import { Image, type ImageProps, type ImageURISource } from "react-native";
import { useAutoImage } from "app/components/media/useAutoImage";

type AutoImageProps = ImageProps & {
  source: number | ImageURISource;
  maxWidth?: number;
  maxHeight?: number;
};

/** A packaged picture knows its size: on the phone by itself, in browsers from the map of pictures. */
const isPackaged = (source: AutoImageProps["source"]): source is number | Required<ImageURISource> =>
  typeof source === "number" || Boolean(source.width && source.height);

/** A picture that takes its size from itself, unless the style says otherwise. */
export const AutoImage = ({ maxWidth, maxHeight, source, style, ...rest }: AutoImageProps) => {
  const { uri, headers }: ImageURISource = isPackaged(source) ? {} : source;
  const [width, height] = useAutoImage(uri, headers, [maxWidth, maxHeight]);
  const size = isPackaged(source) ? typeof source === "object" && sizeOf(source) : { width, height };
  return <Image {...rest} source={source} style={[size, style]} />;
};

const sizeOf = ({ width, height }: ImageURISource) => ({ width, height });
