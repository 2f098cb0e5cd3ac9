import { Image, type ImageProps, type ImageURISource } from "react-native";
import { useAutoImage } from "app/components/useAutoImage";

type RemoteSource = ImageURISource & { headers?: Record<string, string> };

export type AutoImageProps = ImageProps & {
  source: number | RemoteSource;
  maxWidth?: number;
  maxHeight?: number;
};

/** A picture that takes its size from itself, unless the style says otherwise. */
export const AutoImage = ({ maxWidth, maxHeight, source, style, ...rest }: AutoImageProps) => {
  const { uri, headers } = typeof source === "number" ? ({} as RemoteSource) : source;
  const [width, height] = useAutoImage(uri, headers, [maxWidth, maxHeight]);
  return <Image {...rest} source={source} style={[uri !== undefined && { width, height }, style]} />;
};
