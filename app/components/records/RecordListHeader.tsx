import type { ReactNode } from "react";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import type { SegmentValue } from "app/components/choices/SegmentedControlTab";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { spacing } from "app/core/theme/spacing";

type RecordListHeaderProps = {
  tabs?: { values: readonly SegmentValue[]; index: number; onChange: (index: number) => void };
  /** What else chooses among the records, or is to be known of them. */
  children?: ReactNode;
};

/** Above a list of records: whose they are, and which. */
export const RecordListHeader = ({ tabs, children }: RecordListHeaderProps) => (
  <TwoColumns gap={spacing.xs}>
    <AccountChoice canBeAll />
    {tabs && (
      <SegmentedControl
        values={tabs.values}
        selectedIndex={tabs.index}
        onChange={({ nativeEvent }) => tabs.onChange(nativeEvent.selectedSegmentIndex)}
      />
    )}
    {children}
  </TwoColumns>
);
