import { useState } from "react";
import { StyleSheet } from "react-native";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { TextCommentTile } from "app/components/texts/TextCommentTile";
import { AddressWithDirections } from "app/components/visits/AddressWithDirections";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { DateBooking } from "app/components/visits/DateBooking";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { DocumentType, documentsApi } from "app/records/files/documentsApi";
import { useFiles } from "app/records/files/useFiles";
import { RateFacility } from "app/records/results/RateFacility";
import { type TestResultRecord, TestResultStatus } from "app/records/results/TestResultRecord";
import { TestResultStatusInfo } from "app/records/results/TestResultStatusInfo";
import { TestResultTable } from "app/records/results/TestResultTable";

/** A test with its values, its files and what the doctor says of them. */
export const TestResult = ({ result }: { result: TestResultRecord }) => {
  const { status, name, date, performingUnit, performingPersonnel, comment, parameters, availableForDownload } = result;
  const isDone = status === TestResultStatus.DONE;
  const hasTable = isDone && Boolean(parameters || availableForDownload?.length);
  // The measured values can be read meanwhile.
  const { files, load } = useFiles(() => documentsApi.getDocument(result.id, DocumentType.TEST_RESULT), hasTable);
  const [isRatingHidden, setIsRatingHidden] = useState(false);
  const hideRating = () => {
    animateNextLayout();
    setIsRatingHidden(true);
  };
  return (
    <>
      <RecordOwner accountId={result.user.id} />
      {status && <TestResultStatusInfo status={status} />}
      <Heading level={1} preset="bold" text={name} />
      <Separator />
      <DateBooking date={date} />
      <Separator />
      {performingUnit?.name && <AddressWithDirections name={performingUnit.name} />}
      {isDone && performingUnit && !isRatingHidden && (
        <RateFacility facilityId={performingUnit.id} onPressClose={hideRating} />
      )}
      {isDone && comment && (
        <TextCommentTile
          titleTx="testResults.personnelComment"
          emptyTx="testResults.emptyCommentInfo"
          comment={comment}
          personnelName={performingPersonnel}
          style={styles.tile}
        />
      )}
      {status !== TestResultStatus.NONE && <CalendarReminder subTx="testResults.reminderInfo" />}
      {hasTable && <TestResultTable result={result} files={files} onRetryFiles={load} />}
    </>
  );
};

const styles = StyleSheet.create({ tile: { marginBottom: 0 } });
