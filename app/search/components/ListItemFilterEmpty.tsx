import { Text } from "app/components/texts/Text";

/** The list has no rows. */
export const ListItemFilterEmpty = () => <Text role="status" preset="description" tx="search.emptyList" />;
