import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ProgressBar } from "app/components/screen/ProgressBar";
import { Heading } from "app/components/texts/Heading";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";

const STEPS = 4;

type RegistrationStepProps = Pick<ComponentProps<typeof AuthScreen>, "children" | "testID"> & {
  step: number;
  titleTx?: TxKey;
  logo?: ReactNode;
};

/** The common frame of the registration's steps: how far the patient has come, the way back, and the step itself. */
export const RegistrationStep = ({ step, titleTx, logo, children, ...screen }: RegistrationStepProps) => (
  <AuthScreen {...screen}>
    <ProgressBar part={step} size={STEPS} />
    <AuthHeaderWithBack style={styles.header} onPress={goBack}>
      {logo ?? <Heading level={1} preset="header" tx={titleTx} />}
    </AuthHeaderWithBack>
    {children}
  </AuthScreen>
);

const styles = StyleSheet.create({ header: { marginTop: spacing.s, marginBottom: spacing.l } });
