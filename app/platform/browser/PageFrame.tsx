import type { ReactElement, Ref } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useFrameEntries } from "app/platform/browser/useFrameEntries";

type PageFrameProps = {
  name: string;
  address?: string;
  text?: string;
  /** What the page may do; without it everything that a page of its own origin may. */
  sandbox?: string;
  onLoad?: () => void;
  frameRef?: Ref<HTMLIFrameElement>;
  /** Lies over the frame while there is one. */
  cover?: ReactElement | false;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const FRAME_STYLE = { border: 0, width: "100%", height: "100%", flex: 1 } as const;

export function PageFrame({ name, address, text, sandbox, onLoad, frameRef, cover, style, testID }: PageFrameProps) {
  const noteLoad = useFrameEntries();
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe
        ref={frameRef}
        title={name}
        src={address}
        srcDoc={text}
        sandbox={sandbox}
        onLoad={() => {
          noteLoad();
          onLoad?.();
        }}
        allow="fullscreen"
        style={FRAME_STYLE}
      />
      {cover && <View style={StyleSheet.absoluteFill}>{cover}</View>}
    </View>
  );
}
