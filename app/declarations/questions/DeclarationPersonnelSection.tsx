import { View } from "react-native";
import { Text } from "app/components/texts/Text";
import { TextSection } from "app/components/texts/TextSection";
import type { DeclarationSection } from "app/core/entities/declaration";
import { getPersonnelTitle } from "app/core/helpers/getPersonnelTitle";
import type { TxKey } from "app/core/translate";

type DeclarationPersonnelSectionProps = {
  personnel: DeclarationSection["personnel"];
  personnelDataSectionTitle: TxKey;
  personnelNameTitle: TxKey;
};

/** The chosen doctor, nurse or midwife, numbered as in the paper form. */
export const DeclarationPersonnelSection = ({
  personnel: { degree, firstName, lastName },
  personnelDataSectionTitle,
  personnelNameTitle,
}: DeclarationPersonnelSectionProps) => (
  <View>
    <Text preset="regularBoldTighter" accessibilityRole="header" aria-level={2} tx={personnelDataSectionTitle} />
    <Text preset="small" tx="declaration.legalPersonnel" />
    <TextSection
      leftTx={personnelNameTitle}
      rightText={getPersonnelTitle(degree ?? undefined, firstName ?? undefined, lastName ?? undefined)}
      rightTextPreset="regularItalic"
    />
  </View>
);
