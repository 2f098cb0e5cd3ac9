import { Image, type ImageProps, type ImageURISource } from "react-native";
import { useAutoImage } from "app/components/media/useAutoImage";
import { PackagedImage } from "app/platform/packagedImage";

type Source = number | ImageURISource;
type AutoImageProps = Omit<ImageProps, "source"> & { source: Source; maxWidth?: number; maxHeight?: number };

/** A packaged picture knows its size: on the phone by itself, in browsers from the map of pictures. */
const isPackaged = (source: Source) => typeof source === "number" || Boolean(source.width && source.height);

/** A picture that takes its size from itself, unless the style says otherwise. */
export const AutoImage = ({ maxWidth, maxHeight, source, ...rest }: AutoImageProps) =>
  isPackaged(source) ? (
    <PackagedImage {...rest} source={source} />
  ) : (
    <RemoteImage {...rest} source={source as ImageURISource} maxWidth={maxWidth} maxHeight={maxHeight} />
  );

const RemoteImage = ({ maxWidth, maxHeight, source, style, ...rest }: AutoImageProps & { source: ImageURISource }) => {
  const [width, height] = useAutoImage(source.uri, source.headers, [maxWidth, maxHeight]);
  return <Image {...rest} source={source} style={[{ width, height }, style]} />;
};
