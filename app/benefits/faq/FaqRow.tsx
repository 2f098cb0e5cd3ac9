import { StyleSheet } from "react-native";
import { ButtonMenu } from "app/components/buttons/ButtonMenu";
import type { CmsEntry } from "app/core/entities/content";
import { color } from "app/core/theme/color";

type FaqRowProps<Entry> = { entry: Entry; onPress: (entry: Entry) => void };

/** A section or a question of the help pages. */
export const FaqRow = <Entry extends CmsEntry<{ title: string }>>({ entry, onPress }: FaqRowProps<Entry>) => (
  <ButtonMenu text={entry.attributes.title} showRightIcon style={styles.row} onPress={() => onPress(entry)} />
);

const styles = StyleSheet.create({ row: { borderBottomWidth: 1, borderBottomColor: color.dim } });
