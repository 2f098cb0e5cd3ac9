import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { followProgramButton } from "app/benefits/programs/followProgramButton";
import { type HealthProgram, type ProgramButton, programsApi } from "app/benefits/programs/programsApi";
import { Button } from "app/components/buttons/Button";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Illustration } from "app/components/media/Illustration";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { Icons } from "app/core/icons/Icons";
import { LoadedValue } from "app/core/LoadedValue";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** The prevention campaign to which the patient is invited. While its own buttons lead on, there is no way back above it. */
export const HealthProgramScreen = observer(function HealthProgramScreen({ navigation }: ScreenProps<"HealthProgram">) {
  const rootStore = useStores();
  const [program] = useState(() => new LoadedValue<HealthProgram | null>(null, programsApi.getProgramsList));
  const [pressedId, setPressedId] = useState<number>();
  const { value, state, load } = program;
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );
  const buttons = value?.buttons ?? [];
  const isDeadEnd = state !== "loading" && buttons.length === 0;
  const press = async (programId: number, button: ProgramButton) => {
    setPressedId(button.id);
    await followProgramButton(rootStore, navigation, programId, button);
    setPressedId(undefined);
  };
  return (
    <Screen
      preset="scroll"
      unsafe
      headerOptions={{
        headerTx: "healthProgram.title",
        fixed: true,
        hideBackIcon: buttons.length > 0 && pressedId === undefined,
        onLeftPress: navigation.goBack,
      }}
      style={styles.page}
      childContainerStyle={styles.content}
    >
      {state === "loading" && <Spinner />}
      {state === "failed" && <FailedLoad tx="healthProgram.failed" onRetry={load} />}
      {state === "ready" && (
        <View style={styles.texts}>
          <Heading preset="bigBold" text={value ? value.name : translate("healthProgram.noProgramTitle")} />
          <Illustration icon={value ? Icons.MEDICAL_ASSISTANCE_AFTER : Icons.MEDICAL_ASSISTANCE_BEFORE} height={250} />
          <Text
            preset="longDescription"
            text={value ? value.description : translate("healthProgram.noProgramDescription")}
          />
        </View>
      )}
      {value &&
        buttons.map((button) => (
          <Button
            key={button.id}
            preset="bookingPrimary"
            text={button.name}
            disabled={pressedId !== undefined}
            isLoading={pressedId === button.id}
            onPress={() => press(value.id, button)}
          />
        ))}
      {isDeadEnd && (
        <Button preset="bookingPrimary" tx="healthProgram.backToHome" onPress={() => navigate(HOME_DEFAULT_PATH)} />
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { ...pageContent, flexGrow: 1 },
  texts: { flexGrow: 1, gap: spacing.s },
});
