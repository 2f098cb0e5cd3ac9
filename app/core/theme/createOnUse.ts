import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from "react-native";

/** For large tables of which a screen uses little: each style is prepared when it is first asked for. */
export const createOnUse = <Table extends Record<string, ViewStyle | TextStyle | ImageStyle>>(table: Table): Table => {
  const styles = {} as Table;
  for (const name of Object.keys(table) as (keyof Table)[]) {
    Object.defineProperty(styles, name, {
      configurable: true,
      enumerable: true,
      get: () => {
        const { style } = StyleSheet.create({ style: table[name] as ViewStyle });
        Object.defineProperty(styles, name, { value: style, enumerable: true });
        return style;
      },
    });
  }
  return styles;
};
