import { StyleSheet, View } from "react-native";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

type ListItemFilterFooterProps = {
  showSpinner?: boolean;
  showLink?: boolean;
  text?: string;
  textLink?: string;
  onPressLink?: () => void;
  showSecondLink?: boolean;
  textSecond?: string;
  textSecondLink?: string;
  onPressSecondLink?: () => void;
};

/** Below a list: more is coming, and the filters that can be widened for it. */
export const ListItemFilterFooter = ({
  showSpinner,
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
    {showSpinner && <Spinner />}
    {showLink && <Offer text={text} textLink={textLink} onPress={onPressLink} />}
    {showSecondLink && <Offer text={textSecond} textLink={textSecondLink} onPress={onPressSecondLink} />}
  </View>
);

const Offer = ({ text, textLink, onPress }: { text?: string; textLink?: string; onPress?: () => void }) => (
  <Text preset="smallTighter">
    {text}
    <Text preset="linkSmallColored" text={textLink} onPress={onPress} />
  </Text>
);

const styles = StyleSheet.create({ footer: { gap: spacing.s, paddingVertical: spacing.s } });
