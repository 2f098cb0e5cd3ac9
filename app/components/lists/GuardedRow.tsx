import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { FailureBoundary } from "app/components/screen/FailureBoundary";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

type GuardedRowProps<Row extends { item: unknown }> = { row: Row; renderItem?: ((row: Row) => ReactNode) | null };

/** A row of a list, whose record may have gaps that nobody has thought of. The other rows stay. */
export const GuardedRow = <Row extends { item: unknown }>({ row, renderItem }: GuardedRowProps<Row>) => (
  <FailureBoundary
    subject={row.item}
    renderFailure={() => <Text preset="smallGray" tx="overlays.rowFailed" style={styles.notice} />}
  >
    <Content row={row} renderItem={renderItem} />
  </FailureBoundary>
);

/** Calls `renderItem` inside the boundary. */
const Content = <Row extends { item: unknown }>({ row, renderItem }: GuardedRowProps<Row>) => renderItem?.(row);

const styles = StyleSheet.create({ notice: { padding: spacing.s } });
