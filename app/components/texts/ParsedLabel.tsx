import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { type LabelSegment, parseLabel } from "app/components/texts/parseLabel";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { isIOS } from "app/platform/flags";
import { openTextLink } from "app/platform/openTextLink";

type ParsedLabelProps = {
  label: string;
  /** For a label that what it stands beside says already. */
  onlyLinksAreRead?: boolean;
  preset?: TextPreset;
  style?: StyleProp<TextStyle>;
};

/** A label that may hold links and line breaks. */
export const ParsedLabel = ({ label, onlyLinksAreRead = false, preset = "small", style }: ParsedLabelProps) => {
  const segments = parseLabel(label);
  const [first] = segments;
  if (segments.length === 1 && first.kind === "text")
    return <Text aria-hidden={onlyLinksAreRead} preset={preset} text={first.text} style={style} />;
  const links = segments.flatMap((segment) => (segment.kind === "link" ? segment.text : []));
  // A phone reads a text as one, whatever lies in it. An iPhone takes a text that is named like its link for the link,
  // and presses its first word.
  const name = links.join(", ") + (isIOS ? "." : "");
  const asLinks =
    onlyLinksAreRead &&
    (links.length > 0 ? ({ role: "group", accessibilityLabel: name } as const) : { "aria-hidden": true });
  return (
    <Text {...asLinks} preset={preset} style={[styles.paragraph, style]}>
      {segments.map((segment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the segments of a label have no other identity
        <Segment key={index} segment={segment} isHidden={onlyLinksAreRead} preset={preset} />
      ))}
    </Text>
  );
};

type SegmentProps = { segment: LabelSegment; isHidden: boolean; preset: TextPreset };

const Segment = ({ segment, isHidden, preset }: SegmentProps) => {
  if (segment.kind === "lineBreak") return <Text preset={preset} text={"\n"} />;
  if (segment.kind === "text") return <Text aria-hidden={isHidden} preset={preset} text={segment.text} />;
  return <Text preset="linkSmallColored" text={segment.text} onPress={() => openTextLink(segment.address)} />;
};

const styles = StyleSheet.create({ paragraph: { alignSelf: "flex-start" } });
