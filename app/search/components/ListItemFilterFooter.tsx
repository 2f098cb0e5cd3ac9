/*
 * Draws up to two offers, each a text that ends in a link. The two are independent: either can be
 * shown without the other, and with neither the footer is still there with its padding.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

/**
 * The flags alone decide what is shown; texts given without their flag are ignored.
 */
type ListItemFilterFooterProps = {
  showLink?: boolean;
  text?: string;
  textLink?: string;
  onPressLink?: () => void;
  showSecondLink?: boolean;
  textSecond?: string;
  textSecondLink?: string;
  onPressSecondLink?: () => void;
};

/** Below a list: the filters that can be widened for more. */
export const ListItemFilterFooter = ({
  showLink,
  text,
  textLink,
  onPressLink,
  showSecondLink,
  textSecond,
  textSecondLink,
  onPressSecondLink,
}: ListItemFilterFooterProps) => (
  <View style={styles.footer}>
    {showLink && <Offer text={text} textLink={textLink} onPress={onPressLink} />}
    {showSecondLink && <Offer text={textSecond} textLink={textSecondLink} onPress={onPressSecondLink} />}
  </View>
);

/**
 * JSX drops the line break between the text and the link, so a space between them has to come with
 * `text`.
 */
const Offer = ({ text, textLink, onPress }: { text?: string; textLink?: string; onPress?: () => void }) => (
  <Text preset="smallTighter">
    {text}
    <Text preset="linkSmallColored" text={textLink} onPress={onPress} />
  </Text>
);

const styles = StyleSheet.create({ footer: { gap: spacing.s, paddingVertical: spacing.s } });
