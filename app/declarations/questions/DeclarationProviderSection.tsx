import { View } from "react-native";
import { Text } from "app/components/texts/Text";
import { TextSection } from "app/components/texts/TextSection";
import type { DeclarationFacility } from "app/core/entities/declaration";
import { getFacilityAddress } from "app/core/helpers/addresses";

/** The chosen facility, numbered as in the paper form. */
export const DeclarationProviderSection = ({ facility }: { facility?: DeclarationFacility }) => (
  <View>
    <Text preset="regularBoldTighter" accessibilityRole="header" aria-level={2} tx="declaration.providerDataSection" />
    <Text preset="small" tx="declaration.legalProvider" />
    {facility && (
      <>
        <TextSection leftTx="declaration.providerName" rightText={facility.name} />
        <TextSection leftTx="declaration.providerAddress" rightText={getFacilityAddress(facility.address)} />
      </>
    )}
  </View>
);
