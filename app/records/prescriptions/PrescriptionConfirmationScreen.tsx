import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormButton } from "app/components/buttons/FormButton";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { LOADING_SIZE } from "app/core/constants";
import type { NewDrugOrder } from "app/core/entities/prescription";
import { finishWith, goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** The last look at an order of drugs. */
export const PrescriptionConfirmationScreen = observer(function PrescriptionConfirmationScreen({
  navigation,
  route,
}: ScreenProps<"PrescriptionConfirmation">) {
  const { appStore, modalStore, prescriptionStore } = useStores().stores;
  const { order } = route.params;
  const { drugOrderLoading } = appStore;

  const confirm = async () => {
    if (!(await prescriptionStore.makeNewOrder(order))) return;
    await modalStore.showNotice({ tx: "drugOrder.orderSuccess" });
    finishWith(navigation, "Prescription", { accountId: order.userId });
  };
  return (
    <Page endMatters titleTx="drugOrder.makeAnOrder">
      <OrderSummary order={order} />
      <FormButton
        isReady={!drugOrderLoading}
        tx="drugOrder.confirmOrder"
        isLoading={drugOrderLoading}
        loadingSize={LOADING_SIZE}
        onPress={confirm}
      />
      <Button preset="secondaryBorder" tx="drugOrder.editOrder" onPress={goBack} />
    </Page>
  );
});

const OrderSummary = ({ order: { drugs, comment, userId } }: { order: NewDrugOrder }) => (
  <>
    <RecordOwner accountId={userId} />
    <Heading preset="section" tx="drugOrder.summary" />
    <View style={styles.row}>
      <Text preset="smallGray" tx="drugOrder.drug" style={styles.name} />
      <Text preset="smallGray" tx="drugOrder.quantity" />
    </View>
    <Separator />
    {drugs.map(({ id, name, lag }) => (
      <View key={id} style={styles.row}>
        <Text preset="regularTighter" text={name} style={styles.name} />
        <Text preset="regularTighter" text={`${lag} ${translate("drugOrder.packageShort")}`} />
      </View>
    ))}
    {comment !== "" && (
      <>
        <Heading preset="section" tx="drugOrder.commentDrugOrder" />
        <Separator />
        <Text preset="regularTighter" text={comment} />
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.s },
  name: { flex: 1 },
});
