import { observer } from "mobx-react-lite";
import { DrugText } from "app/components/records/DrugText";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { TextComment } from "app/components/texts/TextComment";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { RecordCard } from "app/components/visits/RecordCard";
import { useNamedOwner } from "app/components/visits/useNamedOwner";
import { type DrugOrderRecord, DrugOrderStatus } from "app/core/entities/prescription";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { labelWith } from "app/core/helpers/labelWith";
import { type TxKey, translate } from "app/core/translate";
import { getBadgeContentDrugOrder } from "app/records/getBadgeContent";

const EXPLANATIONS: Partial<Record<DrugOrderStatus, TxKey>> = {
  [DrugOrderStatus.ORDERED]: "drugOrder.badgeInfo.ordered",
  [DrugOrderStatus.READY]: "drugOrder.badgeInfo.readyRejected",
  [DrugOrderStatus.REJECTED]: "drugOrder.badgeInfo.readyRejected",
  [DrugOrderStatus.CANCELED]: "drugOrder.badgeInfo.canceled",
};

type ListItemDrugOrderProps = {
  item: DrugOrderRecord;
  showUserName?: boolean;
  onPressCancelDrugOrder: (order: DrugOrderRecord) => unknown;
};

/** An order with what has come of it so far. */
export const ListItemDrugOrder = observer(function ListItemDrugOrder({
  item,
  showUserName,
  onPressCancelDrugOrder,
}: ListItemDrugOrderProps) {
  const { status, accessCode, orderDate, drugs, userComment, personnelComment, user } = item;
  const ownerId = showUserName ? user.id : undefined;
  const owner = useNamedOwner(ownerId);
  return (
    <RecordCard ownerId={ownerId}>
      <BadgeInfo badgeContent={getBadgeContentDrugOrder(status)} />
      {accessCode && (
        <Text preset="regularTighter">
          {`${translate("prescription.accessCode")} `}
          <Text preset="regularBoldTighter" text={accessCode} />
        </Text>
      )}
      <Text
        preset="regularTighter"
        text={`${translate("drugOrder.ordered")} ${formatDate(orderDate, FormatDateType.DATE_WITH_DOTS_FORMAT)}`}
      />
      <Text preset="smallGray" tx={EXPLANATIONS[status] ?? "drugOrder.badgeInfo.none"} />
      <Separator />
      {drugs.map((drug) => (
        <DrugText key={drug.name} {...drug} />
      ))}
      {userComment && <TextComment labelTx="drugOrder.yourComment" text={userComment} />}
      {personnelComment && <TextComment labelTx="drugOrder.personnelComment" text={personnelComment} />}
      {status === DrugOrderStatus.ORDERED && (
        <Text
          preset="linkSmallColored"
          tx="drugOrder.cancel"
          accessibilityLabel={labelWith("drugOrder.cancel", ...drugs.map(({ name }) => name), owner?.name)}
          onPress={() => onPressCancelDrugOrder(item)}
        />
      )}
    </RecordCard>
  );
});
