import { I18nManager } from "react-native";
import { firstTexts } from "app/core/texts/firstTexts";
import type { insideTexts } from "app/core/texts/insideTexts";
import { getPreferredLocales, type PreferredLocale } from "app/platform/locale";

type Table = typeof firstTexts & typeof insideTexts;
type TextList = readonly string[];

/** The dotted keys of a table's members that are a `Wanted`. */
type KeyOf<Wanted, Node> = {
  [Name in keyof Node & string]:
    | (Node[Name] extends Wanted ? Name : never)
    | (Node[Name] extends string | TextList ? never : `${Name}.${KeyOf<Wanted, Node[Name]>}`);
}[keyof Node & string];

type GroupAt<Key extends string, Node> = Key extends `${infer Name}.${infer Rest}`
  ? Name extends keyof Node
    ? GroupAt<Rest, Node[Name]>
    : never
  : Key extends keyof Node
    ? Node[Key]
    : never;

/** The key of a single text, such as "common.ok". */
export type TxKey = KeyOf<string, Table>;
type ListKey = KeyOf<TextList, Table>;
type GroupKey = Exclude<KeyOf<object, Table>, ListKey>;

/** The values for a text's placeholders, by their names. */
export type TxOptions = Record<string, unknown> | false;

const DEFAULT_LOCALE = "pl-PL";
/** Every text that the app shows, by group, as far as it has arrived. */
const pl = { ...firstTexts } as Table;
const TABLES: Record<string, Table> = { pl, [DEFAULT_LOCALE]: pl };

let isComplete = false;

export const addLastTexts = (texts: typeof insideTexts) => {
  Object.assign(pl, texts);
  isComplete = true;
};

export const chooseLocale = (preferred: PreferredLocale[]) => {
  const tag = preferred[0]?.languageTag ?? DEFAULT_LOCALE;
  return [tag, tag.split("-")[0]].find((name) => Object.hasOwn(TABLES, name)) ?? DEFAULT_LOCALE;
};

const preferredLocales = getPreferredLocales();

const i18n = { locale: chooseLocale(preferredLocales) };

/** A phone whose first language runs from right to left mirrors the app, though its texts stay Polish. */
export const isRTL = preferredLocales[0]?.textDirection === "rtl";
I18nManager.allowRTL(isRTL);
I18nManager.forceRTL(isRTL);

type TextNode = string | TextList | { [name: string]: TextNode };

const memberOf = (node: TextNode, name: string): TextNode =>
  typeof node === "object" && Object.hasOwn(node, name) ? (node as Record<string, TextNode>)[name] : "";

const fill = (text: string, values: Record<string, unknown>) =>
  text.replace(/{{(\w+)}}/g, (_, name: string) => String(values[name] ?? ""));

/**
 * The text of a key with its placeholders filled, or the whole list or group that the key names.
 * Some keys are built from a backend's values: one that the table lacks gives an empty text.
 */
export function translate(key: ListKey): TextList;
export function translate<Key extends GroupKey>(key: Key): GroupAt<Key, Table>;
export function translate(key: TxKey | undefined, options?: TxOptions): string;
export function translate(key: string | undefined, options?: TxOptions) {
  const found = key ? key.split(".").reduce<TextNode>(memberOf, TABLES[i18n.locale]) : "";
  // A text that is asked for too early shows itself by its key, lest it be overlooked.
  if (found === "" && !isComplete) return key ?? "";
  return typeof found === "string" ? fill(found, options || {}) : found;
}
