import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Photo } from "app/components/media/Photo";
import { Heading } from "app/components/texts/Heading";
import { Markdown } from "app/components/texts/Markdown";
import { markdownStyles } from "app/components/texts/markdownStyles";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import type { Article } from "app/core/entities/content";
import { formatDate } from "app/core/helpers/dates";
import { getPictureAddress } from "app/core/helpers/getPictureAddress";
import { navigate } from "app/core/navigation/navigationService";
import { openContentLink } from "app/core/navigation/openContentLink";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { translate } from "app/core/translate";

export const ARTICLE_WIDTH = 340;
/** How far the picture stands out of its card. */
const PICTURE_ABOVE = 20;
/** How far it keeps from the sides. */
const PICTURE_INSET = spacing.xs;

export const ListItemArticle = ({ item: { attributes } }: { item: Article }) => {
  const { title, content, rich_txt, updatedAt, service_id, link, call_to_action } = attributes;
  const picture = getPictureAddress(attributes);
  const { width: windowWidth } = useWindowDimensions();
  const width = Math.min(ARTICLE_WIDTH, windowWidth - 2 * spacing.s);
  return (
    <View style={[styles.card, { width }, !picture && styles.withoutPicture]}>
      <NamedCard isTitled name={title}>
        {picture && <Photo source={{ uri: picture }} style={[styles.picture, { width: width - 2 * PICTURE_INSET }]} />}
        {title && <Heading level={3} preset="bold" text={title} style={styles.title} />}
        {content && <Text preset="smallTighter" text={content} />}
        {rich_txt && <Markdown text={rich_txt} styles={markdownStyles} />}
        <View style={styles.footer}>
          <Text preset="smallTighter" text={formatDate(updatedAt, "d MMMM")} style={styles.date} />
          {service_id && (
            <Button
              tx="articles.visitButton"
              onPress={() =>
                navigate("FiltersSearch", {
                  accountId: undefined,
                  fromAddService: false,
                  serviceId: Number(service_id),
                  payerId: null,
                })
              }
            />
          )}
          {link && (
            <Button
              preset="border"
              text={call_to_action || translate("articles.knowMoreButton")}
              onPress={() => openContentLink(link, undefined)}
            />
          )}
        </View>
      </NamedCard>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    ...whiteCard,
    marginTop: PICTURE_ABOVE,
    paddingHorizontal: spacing.s,
    paddingBottom: spacing.s,
    rowGap: spacing.xs,
  },
  withoutPicture: { paddingTop: spacing.s },
  picture: {
    alignSelf: "center",
    aspectRatio: 16 / 9,
    marginTop: -PICTURE_ABOVE,
    borderRadius: 12,
  },
  title: { lineHeight: 24 },
  footer: { rowGap: spacing.xs, marginTop: "auto" },
  date: { color: color.border, textAlign: "right" },
});
