import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { TextProfit } from "app/components/texts/TextProfit";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type Props = ScreenProps<"IncompleteAccountMenuInfo">;

const DECLARATION_PROFITS = [
  "declaration.profit1",
  "declaration.profit2",
  "declaration.profit3",
  "declaration.profit4",
] as const;

/** Stands in for a feature that a guest or a basic account may not open yet, and shows the way to it. */
export const IncompleteAccountMenuInfoScreen = observer(function IncompleteAccountMenuInfoScreen(props: Props) {
  const { navigation, route } = props;
  const { headerTx, infoTx, bodyTx, renderExtraComponent, createAccountByGuestPath } = route.params;
  const { leftSwitchButtonTx, rightSwitchButtonTx } = route.params;
  const { authStore, layoutStore } = useStores().stores;
  const [segment, setSegment] = useState(0);

  const createAccount = () => {
    authStore.setCreateAccountByGuestPath(createAccountByGuestPath ?? null);
    authStore.setGuestAccount(false, true);
  };
  return (
    <>
      <Screen
        preset="scroll"
        unsafe
        headerOptions={{
          headerTx,
          fixed: true,
          hideBackIcon: layoutStore.isWebAndIsLargerScreen,
          onLeftPress: navigation.goBack,
        }}
      >
        <View style={styles.content}>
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
              <Text preset="sectionBold" accessibilityRole="header" tx="declaration.profits" style={styles.profits} />
              {DECLARATION_PROFITS.map((tx) => (
                <TextProfit key={tx} tx={tx} />
              ))}
            </>
          )}
        </View>
      </Screen>
      {createAccountByGuestPath ? (
        <Button preset="footer" tx="guest.createAccount" onPress={createAccount} />
      ) : (
        <Button
          preset="footer"
          tx="accountValidation.validateAccount"
          onPress={() => navigation.navigate("SettingsAccountValidation")}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  content: { padding: spacing.xl, gap: spacing.s },
  profits: { marginTop: spacing.s },
});
