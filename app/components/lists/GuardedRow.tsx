import { memo, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { FailureBoundary } from "app/components/screen/FailureBoundary";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

type AnyRow = { item: unknown; index: number };
type GuardedRowProps<Row extends AnyRow> = { row: Row; renderItem?: ((row: Row) => ReactNode) | null };

/** Lists describe their rows anew with each page and, in browsers, while they are scrolled. */
const isSameRow = (one: GuardedRowProps<AnyRow>, other: GuardedRowProps<AnyRow>) =>
  one.renderItem === other.renderItem && one.row.item === other.row.item && one.row.index === other.row.index;

/**
 * A row of a list, whose record may have gaps that nobody has thought of. The other rows stay. It is drawn again only
 * for another record or another `renderItem`.
 */
export const GuardedRow = memo(function GuardedRow({ row, renderItem }: GuardedRowProps<AnyRow>) {
  return (
    <FailureBoundary
      subject={row.item}
      renderFailure={() => <Text preset="smallGray" tx="overlays.rowFailed" style={styles.notice} />}
    >
      <Content row={row} renderItem={renderItem} />
    </FailureBoundary>
  );
}, isSameRow) as <Row extends AnyRow>(props: GuardedRowProps<Row>) => ReactNode;

/** Calls `renderItem` inside the boundary. */
const Content = <Row extends AnyRow>({ row, renderItem }: GuardedRowProps<Row>) => renderItem?.(row);

const styles = StyleSheet.create({ notice: { padding: spacing.s } });
