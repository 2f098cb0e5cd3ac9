import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ValidateAccountButton } from "app/components/buttons/ValidateAccountButton";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { DeclarationProfits } from "app/components/texts/DeclarationProfits";
import { Heading } from "app/components/texts/Heading";
import { TextHint } from "app/components/texts/TextHint";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Stands in for a feature that a guest or a basic account may not open yet, and shows the way to it. */
export const IncompleteAccountMenuInfoScreen = ({ route }: ScreenProps<"IncompleteAccountMenuInfo">) => {
  const { headerTx, infoTx, bodyTx, renderExtraComponent, createAccountByGuestPath } = route.params;
  const { leftSwitchButtonTx, rightSwitchButtonTx } = route.params;
  const { authStore } = useStores().stores;
  const [segment, setSegment] = useState(0);

  const createAccount = () => {
    authStore.setCreateAccountByGuestPath(createAccountByGuestPath ?? null);
    authStore.setGuestAccount(false, true);
  };
  return (
    <FeaturePage
      titleTx={headerTx}
      footer={
        createAccountByGuestPath ? (
          <Button preset="footer" tx="guest.createAccount" onPress={createAccount} />
        ) : (
          <ValidateAccountButton />
        )
      }
    >
      <TwoColumns>
        {leftSwitchButtonTx && rightSwitchButtonTx && (
          <SegmentedControl
            values={[leftSwitchButtonTx, rightSwitchButtonTx].map((tx) => ({ label: translate(tx), value: tx }))}
            selectedIndex={segment}
            onChange={({ nativeEvent }) => setSegment(nativeEvent.selectedSegmentIndex)}
          />
        )}
        <TextHint iconOnTop title={translate(infoTx)} />
        {bodyTx && <TextHint iconOnTop title={translate(bodyTx)} />}
        {renderExtraComponent && (
          <>
            <Heading preset="sectionBold" tx="declaration.profits" style={styles.profits} />
            <DeclarationProfits />
          </>
        )}
      </TwoColumns>
    </FeaturePage>
  );
};

const styles = StyleSheet.create({
  profits: { marginTop: spacing.s },
});
