import { StyleSheet } from "react-native";

type Table = Record<string, object>;
type Create = (table: Table) => Table;

const onUse =
  (create: Create): Create =>
  (table) => {
    const styles: Table = {};
    for (const name of Object.keys(table)) {
      Object.defineProperty(styles, name, {
        configurable: true,
        enumerable: true,
        get: () => {
          const value = create({ [name]: table[name] })[name];
          Object.defineProperty(styles, name, { value });
          return value;
        },
      });
    }
    return styles;
  };

// In a browser each style becomes rules of the page, and few of those that a start loads are on the first screen. So a
// style is prepared when it is first asked for.
Object.assign(StyleSheet, { create: onUse(StyleSheet.create as Create) });
