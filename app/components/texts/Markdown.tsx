import { type MarkedToken, marked, type Token, type Tokens } from "marked";
import { Fragment, type ReactNode } from "react";
import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useAutoImage } from "app/components/media/useAutoImage";
import { Heading } from "app/components/texts/Heading";
import { baseMarkdownStyles } from "app/components/texts/markdownStyles";
import { Text } from "app/components/texts/Text";
import { appConfig } from "app/core/config/appConfig";
import { BULLET } from "app/core/constants";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { openTextLink } from "app/platform/openTextLink";

type MarkdownStyles = {
  body?: StyleProp<TextStyle>;
  link?: StyleProp<TextStyle>;
  heading1?: StyleProp<TextStyle>;
  heading2?: StyleProp<TextStyle>;
  image?: StyleProp<ImageStyle>;
};

type MarkdownProps = { text: string; styles?: MarkdownStyles };

/** What browsers don't show of a page either. */
const unseen = /<(script|style)\b.*?<\/\1>/gis;

/** A text of the content service with its headings, lists, links and pictures. HTML tags in it are left out. */
export const Markdown = ({ text, styles = baseMarkdownStyles }: MarkdownProps) => (
  <View style={looks.blocks}>{drawBlocks(marked.lexer(text.replace(unseen, "")), styles)}</View>
);

const drawBlocks = (tokens: Token[], styles: MarkdownStyles) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
  tokens.map((token, index) => <Fragment key={index}>{drawBlock(token as MarkedToken, styles)}</Fragment>);

const drawBlock = (token: MarkedToken, styles: MarkdownStyles): ReactNode => {
  switch (token.type) {
    case "heading": {
      const look = token.depth === 1 ? styles.heading1 : styles.heading2;
      return (
        <Heading level={token.depth + 1} style={[styles.body, look]}>
          {drawSpans(token.tokens, styles)}
        </Heading>
      );
    }
    case "paragraph":
    case "text":
      return <Paragraph tokens={("tokens" in token && token.tokens) || [token]} styles={styles} />;
    case "list":
      return token.items.map((item, index) => (
        <View key={item.raw} style={looks.item}>
          <Text text={token.ordered ? `${Number(token.start || 1) + index}.` : BULLET} style={styles.body} />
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
            <Text key={column} style={[styles.body, looks.cell, cell.header && looks.bold]}>
              {drawSpans(cell.tokens, styles)}
            </Text>
          ))}
        </View>
      ));
    default:
      return null;
  }
};

/** Pictures stand between the lines, since a line of text can't hold them. */
const Paragraph = ({ tokens, styles }: { tokens: Token[]; styles: MarkdownStyles }) => {
  const picture = tokens.findIndex(({ type }) => type === "image");
  if (picture === -1) return <Text style={styles.body}>{drawSpans(tokens, styles)}</Text>;
  const before = tokens.slice(0, picture);
  const after = tokens.slice(picture + 1);
  return (
    <>
      {before.length > 0 && <Paragraph tokens={before} styles={styles} />}
      <Picture {...(tokens[picture] as Tokens.Image)} style={styles.image} />
      {after.length > 0 && <Paragraph tokens={after} styles={styles} />}
    </>
  );
};

const toAddress = (path: string) => (path.startsWith("/") ? `${appConfig.API_STRAPI_URL}/strapi${path}` : path);

const Picture = ({ href, text, style }: { href: string; text: string; style?: StyleProp<ImageStyle> }) => {
  const uri = toAddress(href);
  const [width, height] = useAutoImage(uri);
  if (!height) return null;
  return <Image source={{ uri }} alt={text} style={[{ aspectRatio: width / height }, style]} />;
};

const drawSpans = (tokens: Token[], styles: MarkdownStyles): ReactNode =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
  tokens.map((token, index) => <Fragment key={index}>{drawSpan(token as MarkedToken, styles)}</Fragment>);

/** Editors put these in to keep words together or marks apart. */
const ENTITIES: Record<string, string> = { nbsp: "\u00a0", amp: "&", lt: "<", gt: ">", quot: '"', "#39": "'" };
const decode = (text: string) => text.replace(/&(nbsp|amp|lt|gt|quot|#39);/g, (_, name) => ENTITIES[name]);

const drawSpan = (token: MarkedToken, styles: MarkdownStyles): ReactNode => {
  switch (token.type) {
    case "link":
      return (
        <Text style={[styles.body, styles.link]} onPress={() => openTextLink(token.href)}>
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
    case "image":
      return null;
    default:
      return "text" in token ? decode(token.text) : null;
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
  italic: { fontFamily: typography.italic },
});
