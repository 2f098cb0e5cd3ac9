import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Photo } from "app/components/media/Photo";
import { Heading } from "app/components/texts/Heading";
import { Markdown } from "app/components/texts/Markdown";
import { markdownStyles } from "app/components/texts/markdownStyles";
import { Text } from "app/components/texts/Text";
import type { ImportantMessage } from "app/core/entities/content";
import { formatDate } from "app/core/helpers/dates";
import { getPictureAddress } from "app/core/helpers/getPictureAddress";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { openTextLink } from "app/platform/openTextLink";

export const Message = ({ message }: { message: ImportantMessage }) => {
  const { title, content, url, updatedAt } = message;
  const picture = getPictureAddress(message);
  return (
    <View style={styles.message}>
      {picture && <Photo source={{ uri: picture }} style={styles.picture} />}
      <Heading text={title} />
      {content && <Markdown text={content} styles={markdownStyles} />}
      {url && <Button preset="border" tx="articles.knowMoreButton" onPress={() => openTextLink(url)} />}
      <Text preset="smallTighter" text={formatDate(updatedAt, "d MMMM")} style={styles.date} />
    </View>
  );
};

const styles = StyleSheet.create({
  message: { rowGap: spacing.s },
  picture: { width: "100%", aspectRatio: 16 / 9, borderRadius: 12 },
  date: { color: color.border, textAlign: "right" },
});
