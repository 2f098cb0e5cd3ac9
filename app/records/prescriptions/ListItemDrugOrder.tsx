import { DrugText } from "app/components/records/DrugText";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { TextComment } from "app/components/texts/TextComment";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { RecordCard } from "app/components/visits/RecordCard";
import { type DrugOrderRecord, DrugOrderStatus } from "app/core/entities/prescription";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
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
export const ListItemDrugOrder = ({ item, showUserName, onPressCancelDrugOrder }: ListItemDrugOrderProps) => {
  const { status, accessCode, orderDate, drugs, userComment, personnelComment, user } = item;
  return (
    <RecordCard ownerId={showUserName ? user.id : undefined} names={drugs.map(({ name }) => name)}>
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
        <Text preset="linkSmallColored" tx="drugOrder.cancel" onPress={() => onPressCancelDrugOrder(item)} />
      )}
    </RecordCard>
  );
};
