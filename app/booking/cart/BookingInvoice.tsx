import { StyleSheet, View } from "react-native";
import { BillingType, COMPANY_BILLING_FORM, INDIVIDUAL_BILLING_FORM } from "app/booking/cart/billing";
import type { Invoice } from "app/booking/cart/useInvoice";
import { Button } from "app/components/buttons/Button";
import { Checkbox } from "app/components/choices/Checkbox";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { companyBillingValidationRules } from "app/components/fields/validationRules";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { toNip } from "app/core/helpers/nip";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

/** Whom the invoice is for, and what stands on it. */
export const BookingInvoice = ({
  billing,
  chooseBilling,
  invoice,
  control,
  findCompany,
  isSearching,
  clearCompany,
}: Invoice) => {
  const isCompany = billing === BillingType.CompanyBilling;
  const rows = isCompany ? COMPANY_BILLING_FORM : INDIVIDUAL_BILLING_FORM;
  return (
    <View style={styles.section}>
      <Heading preset="section" tx="schedule.billing.title" />
      <TextHint iconOnTop={!isWeb} title={translate("schedule.billing.invoiceInfo")} />
      <View accessibilityRole="radiogroup" accessibilityLabel={translate("schedule.billing.title")}>
        {Object.values(BillingType).map((type) => (
          <Checkbox
            key={type}
            circle
            multiline
            accessibilityRole="radio"
            tx={`schedule.billing.${type}`}
            value={type === billing}
            onToggle={() => chooseBilling(type)}
          />
        ))}
      </View>
      {isCompany && (
        <View>
          <ControlledTextField
            control={control}
            name="nip"
            rules={companyBillingValidationRules}
            placeholderTx="schedule.billing.nip"
            controlFieldValue={toNip}
            keyboardType="number-pad"
            editable={!invoice}
            returnKeyType="done"
            onSubmitEditing={() => findCompany()}
            containerStyle={styles.nip}
          />
          <Button
            testID="loadGusData"
            preset="secondary"
            tx={invoice ? "schedule.billing.changeNIP" : "schedule.billing.loadGusData"}
            isLoading={isSearching}
            onPress={invoice ? clearCompany : findCompany}
          />
        </View>
      )}
      {invoice && (
        <View style={styles.data}>
          {rows.map(
            ({ name, labelTx }) =>
              Boolean(invoice[name]) && (
                <Text key={name} testID={name} preset="regularTighter">
                  <Text preset="description" text={`${translate(labelTx)}: `} />
                  {invoice[name]}
                </Text>
              ),
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: spacing.xs },
  nip: { marginBottom: spacing.xl },
  data: { gap: spacing.xxxs, padding: spacing.s, borderRadius: rounding.xxs, backgroundColor: palette.lighterGrey3 },
});
