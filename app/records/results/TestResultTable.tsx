import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Spinner } from "app/components/screen/Spinner";
import { Tile } from "app/components/screen/Tile";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { type DocumentFile, SaveFileType } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import type { LoadedValue } from "app/core/LoadedValue";
import { color } from "app/core/theme/color";
import { slanted } from "app/core/theme/slanted";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { useStores } from "app/core/useStores";
import { isAndroid } from "app/platform/flags";
import { RecordFiles } from "app/records/files/RecordFiles";
import { ParameterTable } from "app/records/results/ParameterTable";
import type { TestResultRecord } from "app/records/results/TestResultRecord";

type TestResultTableProps = {
  result: TestResultRecord;
  files: LoadedValue<DocumentFile[]>;
  onRetryFiles: () => unknown;
};

/** What the test has shown: the measured values, and the files. */
export const TestResultTable = observer(function TestResultTable({
  result,
  files: { state, value: files },
  onRetryFiles,
}: TestResultTableProps) {
  const { onPressSaveAllItemsAndroid } = useStores().stores.documentStore;
  const { parameters, availableForDownload } = result;
  const canSaveAll = isAndroid && files.some(({ b64Content }) => b64Content);
  const saveAll = () => {
    trackEvent("save_all_files");
    return onPressSaveAllItemsAndroid(files);
  };
  return (
    <Tile
      titleTx="testResults.title"
      action={canSaveAll && <Icon icon={Icons.DOWNLOAD_ARROW} size={24} style={styles.icon} onPress={saveAll} />}
    >
      {parameters?.length ? (
        <ParameterTable parameters={parameters} />
      ) : (
        !availableForDownload?.length && (
          <>
            <Separator style={styles.separator} />
            <Text tx="testResults.emptyResultInfo" style={styles.empty} />
          </>
        )
      )}
      {state === "loading" && <Spinner />}
      {state === "failed" && <FailedLoad tx="documentDownload.filesFailed" onRetry={onRetryFiles} />}
      <RecordFiles files={files} pdfType={SaveFileType.TEST_RESULT_PDF} />
    </Tile>
  );
});

const styles = StyleSheet.create({
  icon: { tintColor: color.text },
  separator: { marginVertical: spacing.xs },
  empty: { color: color.border, ...slanted(typography.italic) },
});
