import type { FlatListProps } from "react-native";

/** What a list with sticky rows draws each row in, where its own way won't do. */
export const ListCell: FlatListProps<unknown>["CellRendererComponent"] = undefined;
