import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { HtmlPage } from "app/components/texts/HtmlPage";
import { Text } from "app/components/texts/Text";
import { checkIfStringIsHTML } from "app/core/helpers/texts";

type Options = {
  description?: string | null;
  /** Shows a description that holds HTML as a page; without it the markup is shown as it stands. */
  htmlFormatting?: boolean;
  fadeInAnimation?: boolean;
  showsVerticalScrollIndicator?: boolean;
  webviewStyle?: StyleProp<ViewStyle>;
};

export const useFormattedDescription = ({ description, htmlFormatting, webviewStyle, ...page }: Options) => ({
  renderFormattedDescription: () => {
    if (!description) return null;
    return htmlFormatting && checkIfStringIsHTML(description) ? (
      <HtmlPage html={description} style={webviewStyle} {...page} />
    ) : (
      <Text preset="longDescription" text={description} style={styles.centred} />
    );
  },
});

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
