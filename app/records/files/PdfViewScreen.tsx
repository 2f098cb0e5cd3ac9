import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { PdfView } from "app/components/media/PdfView";
import { Screen } from "app/components/screen/Screen";
import { trackEvent } from "app/core/analytics";
import { SaveFileType } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isAndroid, isIOS } from "app/platform/flags";

const MAX_TITLE_LENGTH = 14;

const getTitle = ({ fileType, file }: RouteParams["PdfView"]) => {
  if (fileType === SaveFileType.DECLARATION) return { headerTx: "declaration.yourDeclaration" as const };
  const wholeTitle = String(file.fileId);
  const isLong = wholeTitle.length > MAX_TITLE_LENGTH;
  return {
    headerTx: "content.documentPage" as const,
    headerText: isLong ? `${wholeTitle.slice(0, MAX_TITLE_LENGTH - 2)}...` : wholeTitle,
    wholeTitle,
  };
};

/** One PDF file of the record, with the ways to keep it or to hand it on. */
export const PdfViewScreen = ({ route: { params } }: ScreenProps<"PdfView">) => (
  <Screen
    preset="fixed"
    isWide
    unsafe
    headerOptions={{
      ...getTitle(params),
      fixed: true,
      onLeftPress: goBack,
      customRightComponent: <FileActions {...params} />,
    }}
  >
    <PdfView url={params.file.url} />
  </Screen>
);

const FileActions = ({ file, fileType }: RouteParams["PdfView"]) => {
  const { onPressSaveItem, shareSingleFileAndroid } = useStores().stores.documentStore;
  const track = () => trackEvent("save_file", { type: fileType });
  const share = () => {
    track();
    return shareSingleFileAndroid(file);
  };
  const save = () => {
    track();
    return onPressSaveItem(file);
  };
  return (
    <View style={styles.actions}>
      {isAndroid && <Icon icon={Icons.SHARE} size={24} style={styles.icon} onPress={share} />}
      <Icon icon={isIOS ? Icons.SHARE : Icons.DOWNLOAD_ARROW} size={24} style={styles.icon} onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({
  actions: { flexDirection: "row", gap: spacing.l },
  icon: { tintColor: color.text },
});
