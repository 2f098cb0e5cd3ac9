import { Image, type ImageProps, type ImageURISource } from "react-native";

export type PackagedImageProps = Omit<ImageProps, "source"> & { source: number | ImageURISource };

/** A picture that comes with the app. */
export const PackagedImage = (props: PackagedImageProps) => <Image {...props} />;
