import { View } from "react-native";
import { Text } from "app/components/texts/Text";
import type { DeclarationFacility } from "app/core/entities/declaration";
import { getFacilityAddress } from "app/core/helpers/addresses";
import type { TxKey } from "app/core/translate";

type DeclaredFacilityProps = { titleTx: TxKey; facility?: DeclarationFacility };

/** Where a declaration was made, or where it goes. */
export const DeclaredFacility = ({ titleTx, facility }: DeclaredFacilityProps) => (
  <View>
    <Text preset="regularBoldTighter" tx={titleTx} />
    <Text preset="regularTighter" text={facility?.name} />
    <Text preset="regularTighter" text={getFacilityAddress(facility?.address)} />
  </View>
);
