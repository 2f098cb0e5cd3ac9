import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { type LabelSegment, parseLabel } from "app/components/texts/parseLabel";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { openTextLink } from "app/platform/openTextLink";

type ParsedLabelProps = { label: string; preset?: TextPreset; style?: StyleProp<TextStyle> };

/** A label that may hold links and line breaks. */
export const ParsedLabel = ({ label, preset = "small", style }: ParsedLabelProps) => {
  const segments = parseLabel(label);
  const [first] = segments;
  if (segments.length === 1 && first.kind === "text") return <Text preset={preset} text={first.text} style={style} />;
  return (
    <Text preset={preset} style={[styles.paragraph, style]}>
      {segments.map((segment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the segments of a label have no other identity
        <Segment key={index} segment={segment} preset={preset} />
      ))}
    </Text>
  );
};

const Segment = ({ segment, preset }: { segment: LabelSegment; preset: TextPreset }) => {
  if (segment.kind === "lineBreak") return <Text preset={preset} text={"\n"} />;
  if (segment.kind === "text") return <Text preset={preset} text={segment.text} />;
  return <Text preset="linkSmallColored" text={segment.text} onPress={() => openTextLink(segment.address)} />;
};

const styles = StyleSheet.create({ paragraph: { alignSelf: "flex-start" } });
