import type { MarkedToken, Token } from "marked";
import { Fragment, type ReactNode } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Photo } from "app/components/media/Photo";
import { useAutoImage } from "app/components/media/useAutoImage";
import { BULLET } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import { baseMarkdownStyles } from "app/components/texts/markdownStyles";
import { freePictures, isPicture, type Picture, readHtmlBlock, readMarkdown } from "app/components/texts/readMarkdown";
import { Text } from "app/components/texts/Text";
import { appConfig } from "app/core/config/appConfig";
import { decodeEntities } from "app/core/helpers/decodeEntities";
import { slanted } from "app/core/theme/slanted";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { isAndroid } from "app/platform/flags";
import { openTextLink } from "app/platform/openTextLink";

type MarkdownStyles = {
  body?: StyleProp<TextStyle>;
  link?: StyleProp<TextStyle>;
  heading1?: StyleProp<TextStyle>;
  heading2?: StyleProp<TextStyle>;
  image?: StyleProp<ImageStyle>;
};

type MarkdownProps = { text: string; styles?: MarkdownStyles };

/** A text of the content service with its headings, lists, links and pictures. HTML tags in it are left out. */
export const Markdown = ({ text, styles = baseMarkdownStyles }: MarkdownProps) => (
  <View style={looks.blocks}>{drawBlocks(readMarkdown(text), styles)}</View>
);

const drawBlocks = (tokens: Token[], styles: MarkdownStyles) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
  tokens.map((token, index) => <Fragment key={index}>{drawBlock(token as MarkedToken, styles)}</Fragment>);

const drawBlock = (token: MarkedToken, styles: MarkdownStyles): ReactNode => {
  switch (token.type) {
    case "heading": {
      const look = token.depth === 1 ? styles.heading1 : styles.heading2;
      return drawLines(token.tokens, styles, (words) => (
        <Heading level={token.depth + 1} style={[styles.body, look]}>
          {words}
        </Heading>
      ));
    }
    case "paragraph":
    case "text": {
      const spans = ("tokens" in token && token.tokens) || [token];
      return drawLines(spans, styles, (words) =>
        // Android's screen reader would press the middle of the line, wherever the link ends.
        isAndroid && spans.length === 1 && spans[0].type === "link" ? words : <Text style={styles.body}>{words}</Text>,
      );
    }
    case "html":
      return drawBlocks(readHtmlBlock(token.text), styles);
    case "list":
      return token.items.map((item, index) => (
        <View key={item.raw} style={looks.item}>
          <Text
            aria-hidden={!token.ordered}
            text={token.ordered ? `${Number(token.start || 1) + index}.` : BULLET}
            style={styles.body}
          />
          <View style={looks.itemText}>{drawBlocks(item.tokens, styles)}</View>
        </View>
      ));
    case "blockquote":
      return <View style={looks.quote}>{drawBlocks(token.tokens, styles)}</View>;
    case "code":
      return <Text text={token.text} style={styles.body} />;
    case "table":
      return [token.header, ...token.rows].map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows stay in their places
        <View key={row} style={looks.row}>
          {cells.map((cell, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: and so do their cells
            <View key={column} style={looks.cell}>
              {drawLines(cell.tokens, styles, (words) => (
                <Text style={[styles.body, cell.header && looks.bold]}>{words}</Text>
              ))}
            </View>
          ))}
        </View>
      ));
    default:
      return null;
  }
};

/** Pictures stand between the lines, since a line of text can't hold them. */
const drawLines = (tokens: Token[], styles: MarkdownStyles, toLine: (words: ReactNode) => ReactNode): ReactNode => {
  const parts = freePictures(tokens);
  const index = parts.findIndex(isPicture);
  if (index === -1) return toLine(drawSpans(parts, styles));
  const before = parts.slice(0, index);
  const after = parts.slice(index + 1);
  return (
    <>
      {before.length > 0 && drawLines(before, styles, toLine)}
      <PictureBetweenLines {...(parts[index] as Picture)} style={styles.image} />
      {after.length > 0 && drawLines(after, styles, toLine)}
    </>
  );
};

const toAddress = (path: string) => (path.startsWith("/") ? `${appConfig.API_STRAPI_URL}/strapi${path}` : path);

type PictureProps = Pick<Picture, "href" | "text" | "address"> & { style?: StyleProp<ImageStyle> };

const PictureBetweenLines = ({ href, text, address, style }: PictureProps) => {
  const uri = toAddress(href);
  const [width, height] = useAutoImage(uri);
  if (!height) return null;
  const picture = <Photo source={{ uri }} alt={text || undefined} style={[{ aspectRatio: width / height }, style]} />;
  if (!address) return picture;
  return (
    <Touchable accessibilityRole="link" accessibilityLabel={text} onPress={() => openTextLink(address)}>
      {picture}
    </Touchable>
  );
};

const drawSpans = (tokens: Token[], styles: MarkdownStyles): ReactNode =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
  tokens.map((token, index) => <Fragment key={index}>{drawSpan(token as MarkedToken, styles)}</Fragment>);

const drawSpan = (token: MarkedToken, styles: MarkdownStyles): ReactNode => {
  switch (token.type) {
    case "link":
      return (
        <Text style={[styles.body, styles.link]} onPress={() => openTextLink(decodeEntities(token.href))}>
          {drawSpans(token.tokens, styles)}
        </Text>
      );
    case "strong":
      return <Text style={[styles.body, looks.bold]}>{drawSpans(token.tokens, styles)}</Text>;
    case "em":
      return <Text style={[styles.body, looks.italic]}>{drawSpans(token.tokens, styles)}</Text>;
    case "br":
      return "\n";
    case "html":
      return /^<br\b/i.test(token.text) ? "\n" : null;
    case "del":
      return drawSpans(token.tokens, styles);
    default:
      return "text" in token ? decodeEntities(token.text) : null;
  }
};

const looks = StyleSheet.create({
  blocks: { rowGap: spacing.xxs },
  item: { flexDirection: "row", columnGap: spacing.xxs },
  itemText: { flex: 1, rowGap: spacing.xxs },
  row: { flexDirection: "row", columnGap: spacing.xxs },
  cell: { flex: 1 },
  quote: { paddingLeft: spacing.s, rowGap: spacing.xxs },
  bold: { fontFamily: typography.bold },
  italic: slanted(typography.italic),
});
