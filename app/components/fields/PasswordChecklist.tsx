import { StyleSheet, useWindowDimensions, View } from "react-native";
import { newPasswordValidationRules } from "app/components/fields/validationRules";
import { Icon } from "app/components/media/Icon";
import { SpokenAs } from "app/components/texts/SpokenAs";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { type TxKey, translate } from "app/core/translate";

const { validate } = newPasswordValidationRules;

const ROWS: [keyof typeof validate, TxKey][] = [
  ["minLength", "error.passwordMustBeAtLeast"],
  ["uppercaseOrLowercaseCharRegex", "error.upperOrLowercase"],
  ["hasNumericChar", "error.numeric"],
  ["hasSpecialChar", "error.special"],
  ["hasSpaces", "error.noSpaces"],
];

const LINE_HEIGHT = 26;

/** Says of each rule for new passwords whether the typed one keeps it; an empty one is not judged. */
export const PasswordChecklist = ({ password }: { password: string }) => (
  <View>
    <Text preset="description" tx="auth.passwordRequirements" />
    {ROWS.map(([name, tx]) => (
      <Row key={name} tx={tx} isMet={password ? validate[name](password) === true : undefined} />
    ))}
  </View>
);

const Row = ({ tx, isMet }: { tx: TxKey; isMet?: boolean }) => {
  const { fontScale } = useWindowDimensions();
  const rule = translate(tx);
  const isJudged = isMet !== undefined;
  const judgement = isJudged ? translate(isMet ? "fields.isMet" : "fields.isNotMet", { rule }) : rule;
  const ownColor = isMet ? color.success : color.error;
  return (
    <SpokenAs words={judgement} style={styles.row}>
      <Icon
        icon={isMet ? Icons.CHECK : Icons.CHECK_GRAY}
        size={15}
        containerStyle={[styles.icon, { height: LINE_HEIGHT * fontScale }]}
        style={isMet === false && { tintColor: color.error }}
      />
      <Text preset="secondaryDescription" style={[styles.text, isJudged && { color: ownColor }]} text={rule} />
    </SpokenAs>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  icon: { width: 30, justifyContent: "center" },
  text: { flex: 1 },
});
