import { View } from "react-native";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { TextSection } from "app/components/texts/TextSection";
import type { DeclarationFacility } from "app/core/entities/declaration";
import { getFacilityAddress } from "app/core/helpers/addresses";

/** The chosen facility, numbered as in the paper form. */
export const DeclarationProviderSection = ({ facility }: { facility?: DeclarationFacility }) => (
  <View>
    <Heading preset="regularBoldTighter" tx="declaration.providerDataSection" />
    <Text preset="small" tx="declaration.legalProvider" />
    {facility && (
      <>
        <TextSection leftTx="declaration.providerName" rightText={facility.name} />
        <TextSection leftTx="declaration.providerAddress" rightText={getFacilityAddress(facility.address)} />
      </>
    )}
  </View>
);
