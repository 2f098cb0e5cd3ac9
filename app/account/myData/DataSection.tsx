import type { ReactNode } from "react";
import { View } from "react-native";
import { HeaderSection } from "app/components/screen/HeaderSection";
import type { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type DataSectionProps = { icon: Icons; tx: TxKey; children: ReactNode };

/** A group of the patient's data, such as the address. */
export const DataSection = ({ icon, tx, children }: DataSectionProps) => (
  <View style={{ gap: spacing.xs }}>
    <HeaderSection icon={icon} titleTx={tx} />
    {children}
  </View>
);
