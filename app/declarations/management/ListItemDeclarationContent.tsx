import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import type { AccountOption } from "app/core/entities/account";
import {
  type Declaration,
  type DeclarationSection,
  DeclarationStatus,
  PersonnelType,
} from "app/core/entities/declaration";
import { getFacilityAddress } from "app/core/helpers/addresses";
import { getPersonnelTitle } from "app/core/helpers/getPersonnelTitle";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { DeclaredFacility } from "app/declarations/DeclaredFacility";

export type DeclarationActions = {
  onPressFillDeclaration: (userId: number) => unknown;
  onPressSeeIfComplete: (userId: number) => unknown;
  onPressPersonnel: (profile: RouteParams["PersonnelDetails"]) => unknown;
};

type ListItemDeclarationContentProps = DeclarationActions & { item: AccountOption; declaration: Declaration };

/** How far an account's declaration is, and the next step. */
export const ListItemDeclarationContent = ({
  item,
  declaration,
  onPressFillDeclaration,
  onPressSeeIfComplete,
  onPressPersonnel,
}: ListItemDeclarationContentProps) => {
  const { status, facility, sectionDoctor, sectionNurse, sectionMidwife } = declaration;
  switch (status) {
    case DeclarationStatus.NONE:
      return (
        <>
          <Text preset="regularTighter" tx="declaration.notFilled" />
          <Button preset="bookingPrimary" tx="declaration.fill" onPress={() => onPressFillDeclaration(item.id)} />
        </>
      );
    case DeclarationStatus.SENT_UNSIGNED:
      return (
        <>
          <Text
            preset="regularBoldTighter"
            tx="declaration.declarationSubmissionInfo"
            txOptions={{ facilityAddress: getFacilityAddress(facility?.address) }}
          />
          <Text preset="description" tx="declaration.activationInstructions" />
        </>
      );
    case DeclarationStatus.IN_ACTIVE:
      return (
        <>
          <Text preset="regularTighter" tx="declaration.fillingComplete" />
          <Button preset="bookingPrimary" tx="declaration.see" onPress={() => onPressSeeIfComplete(item.id)} />
        </>
      );
    case DeclarationStatus.ACTIVE:
      return (
        <>
          <DeclaredFacility titleTx="declaration.declarationSubmittedTo" facility={facility} />
          {[sectionDoctor, sectionNurse, sectionMidwife].map(
            (section) =>
              section && (
                <DeclaredPerson
                  key={section.declarationType}
                  section={section}
                  onPress={(personnelId) => onPressPersonnel({ accountId: item.id, personnelId })}
                />
              ),
          )}
        </>
      );
  }
};

const ROLE_TX = {
  [PersonnelType.DOCTOR]: "declaration.doctor",
  [PersonnelType.NURSE]: "declaration.nurse",
  [PersonnelType.MIDWIFE]: "declaration.midwife",
} as const satisfies Record<PersonnelType, TxKey>;

type DeclaredPersonProps = {
  section: DeclarationSection;
  onPress: (personnelId: number) => unknown;
};

const DeclaredPerson = ({ section, onPress }: DeclaredPersonProps) => {
  const { id, degree, firstName, lastName } = section.personnel;
  return (
    <>
      <Separator />
      <View style={styles.person}>
        <Text preset="regularBoldTighter" tx={ROLE_TX[section.declarationType]} />
        <Text
          preset="linkColored"
          text={getPersonnelTitle(degree ?? "", firstName ?? "", lastName ?? "")}
          style={styles.name}
          onPress={id ? () => onPress(id) : undefined}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  person: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xs },
  name: { lineHeight: 24 },
});
