import { View } from "react-native";
import { Heading } from "app/components/texts/Heading";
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
    <Heading level={1} preset="regularBoldTighter" tx={personnelDataSectionTitle} />
    <Text preset="small" tx="declaration.legalPersonnel" />
    <TextSection
      leftTx={personnelNameTitle}
      rightText={getPersonnelTitle(degree ?? undefined, firstName ?? undefined, lastName ?? undefined)}
      rightTextPreset="regularItalic"
    />
  </View>
);
