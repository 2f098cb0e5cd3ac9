import { compareStructural } from "mobx";
import { memo } from "react";
import { StyleSheet, useWindowDimensions, View, type ViewProps } from "react-native";
import { Button } from "app/components/buttons/Button";
import { PressedHeading } from "app/components/buttons/PressedHeading";
import { TapArea } from "app/components/buttons/TapArea";
import { Icon } from "app/components/media/Icon";
import { Photo } from "app/components/media/Photo";
import { Heading } from "app/components/texts/Heading";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { translate } from "app/core/translate";
import { textWithLinks } from "app/home/board/textWithLinks";
import {
  type DashboardItem,
  DashboardItemSection,
  DashboardItemTaskType,
  DashboardItemType,
} from "app/home/DashboardItem";
import { leadsSomewhere } from "app/home/followCard";

type ListItemDashboardProps = {
  item: DashboardItem;
  onPressItem: (item: DashboardItem) => void;
  onPressButton?: (item: DashboardItem) => void;
  onPressClose?: (id: string) => void;
};

/** Their buttons lead to a place that the app knows itself. */
const KNOWN_PLACES: string[] = [
  DashboardItemType.DECLARATION,
  DashboardItemType.COORDINATED_CARE,
  DashboardItemTaskType.KELVORO,
  DashboardItemTaskType.MY_DOCUMENTS,
  DashboardItemTaskType.CUSTOM_LINK,
];

const hasButton = ({ type, buttonTitle, buttonLink }: DashboardItem) =>
  Boolean(buttonTitle && (buttonLink || KNOWN_PLACES.includes(type)));

/** How far the picture stands out of its card. */
const PICTURE_ABOVE = 20;

const getSizes = (windowWidth: number) => {
  const pictureWidth = Math.min(Math.round(windowWidth) * 0.75, 350);
  return {
    card: { width: Math.min(Math.round(windowWidth) * 0.82, 380) },
    picture: { width: pictureWidth, height: pictureWidth * 0.6 },
  };
};

/** A card in one of the home screen's rows. It needn't be drawn anew when others join or leave. */
export const ListItemDashboard = memo(function ListItemDashboard({
  item,
  onPressItem,
  onPressButton,
  onPressClose,
}: ListItemDashboardProps) {
  const { width } = useWindowDimensions();
  const { card, picture } = getSizes(width);
  const name = [item.title, item.subject].filter(Boolean).join(", ");
  const isArticle = item.section === DashboardItemSection.ARTICLE;
  const press = !hasButton(item) && leadsSomewhere(item) ? () => onPressItem(item) : undefined;
  return (
    <Frame style={[styles.card, card, !item.image && styles.withoutPicture]} onPress={press}>
      <NamedCard isTitled name={name}>
        {item.image && <Photo source={item.image} style={[styles.picture, picture]} />}
        <Title text={item.title} name={name} onPress={press} />
        {item.subtitle && <Text preset="smallBold" text={item.subtitle} style={styles.subtitle} />}
        {item.description && !isArticle && <Text preset="smallTighter">{textWithLinks(item.description)}</Text>}
        {item.descriptionSecond && <Text preset="smallTighter" text={item.descriptionSecond} />}
        <View style={styles.footer}>
          {isArticle && item.description && (
            <Text preset="smallTighter" style={styles.date}>
              {textWithLinks(item.description)}
            </Text>
          )}
          {isArticle && <Text preset="smallTighter" tx="articles.knowMoreButton" style={styles.more} />}
          {hasButton(item) && (
            <>
              <Button preset="bookingPrimary" text={item.buttonTitle} onPress={() => onPressButton?.(item)} />
              {item.link && (
                <Text
                  preset="smallTighter"
                  tx="articles.knowMoreButton"
                  style={styles.more}
                  onPress={() => onPressItem(item)}
                />
              )}
            </>
          )}
        </View>
        {onPressClose && !isArticle && (
          <Icon
            icon={Icons.CLOSE}
            size={12}
            accessibilityLabel={translate("common.hide")}
            containerStyle={styles.close}
            onPress={() => onPressClose(item.id)}
          />
        )}
      </NamedCard>
    </Frame>
  );
}, compareStructural);

type PressableProps = { onPress?: () => void };

const Frame = ({ onPress, ...card }: PressableProps & Pick<ViewProps, "style" | "children">) =>
  onPress ? <TapArea {...card} onPress={onPress} /> : <View {...card} />;

const Title = ({ text, name, onPress }: PressableProps & { text: string; name: string }) =>
  onPress ? (
    <PressedHeading level={3} accessibilityLabel={name} onPress={onPress}>
      <Text preset="regularBoldTighter" text={text} />
    </PressedHeading>
  ) : (
    <Heading level={3} preset="regularBoldTighter" text={text} />
  );

const styles = StyleSheet.create({
  card: {
    ...whiteCard,
    marginTop: PICTURE_ABOVE,
    marginRight: spacing.s,
    padding: spacing.s,
    paddingTop: 0,
    rowGap: spacing.xxs,
  },
  withoutPicture: { paddingTop: spacing.s },
  picture: { alignSelf: "center", marginTop: -PICTURE_ABOVE, marginBottom: spacing.xxs, borderRadius: 12 },
  subtitle: { color: color.primary },
  footer: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: spacing.xxs,
    marginTop: "auto",
  },
  date: { color: color.border },
  more: { textDecorationLine: "underline" },
  close: {
    position: "absolute",
    top: -12,
    right: -8,
    padding: 8,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
});
