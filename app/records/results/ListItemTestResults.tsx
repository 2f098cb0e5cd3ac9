import { Text } from "app/components/texts/Text";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { DateBooking } from "app/components/visits/DateBooking";
import { RecordCard } from "app/components/visits/RecordCard";
import { getBadgeContentTestResult } from "app/records/getBadgeContent";
import { type TestResultRecord, TestResultStatus } from "app/records/results/TestResultRecord";

type ListItemTestResultsProps = {
  item: TestResultRecord;
  showUserName?: boolean;
  onPress: (result: TestResultRecord) => unknown;
};

export const ListItemTestResults = ({ item, showUserName, onPress }: ListItemTestResultsProps) => (
  <RecordCard ownerId={showUserName ? item.user.id : undefined} onPress={() => onPress(item)}>
    <BadgeInfo badgeContent={getBadgeContentTestResult(item.status)} />
    <DateBooking date={item.date} isEnded={item.status !== TestResultStatus.DONE} />
    <Text preset="regularBoldTighter" text={item.name} />
  </RecordCard>
);
