import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { DateBooking } from "app/components/visits/DateBooking";
import { RecordCard } from "app/components/visits/RecordCard";
import type { MyDocumentRecord } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { ShareCheckbox } from "app/records/documents/ShareCheckbox";

type MyDocumentsListItemProps = {
  item: MyDocumentRecord;
  onPress: () => unknown;
  onPressDelete: () => unknown;
  onShare: (isShared: boolean) => Promise<unknown>;
  onPressLink: (link: string) => unknown;
};

export const MyDocumentsListItem = ({
  item,
  onPress,
  onPressDelete,
  onShare,
  onPressLink,
}: MyDocumentsListItemProps) => {
  const { name, date, user, customDocumentType, deleteAvailable, sharedWithDoctor, buttons } = item;
  return (
    <RecordCard ownerId={user.id} names={[name]}>
      <Touchable style={styles.document} onPress={onPress}>
        <DateBooking date={date} />
        <Text preset="regularBoldTighter" text={name} />
      </Touchable>
      {deleteAvailable && (
        <Icon icon={Icons.TRASH_CAN_RED} size={22} containerStyle={styles.bin} onPress={onPressDelete} />
      )}
      {customDocumentType === "patientUploaded" && (
        <>
          <Separator />
          <ShareCheckbox value={sharedWithDoctor} onShare={onShare} />
        </>
      )}
      {buttons?.map((button) => (
        <Button
          key={button.id}
          preset="small"
          text={button.name}
          style={styles.link}
          onPress={() => onPressLink(button.link)}
        />
      ))}
    </RecordCard>
  );
};

const styles = StyleSheet.create({
  // As far as the card's edge.
  document: { gap: spacing.xxs, margin: -spacing.s, padding: spacing.s },
  // Level with the date.
  bin: { position: "absolute", top: spacing.s, right: spacing.s, height: 40, justifyContent: "center" },
  link: { alignSelf: "flex-start", paddingHorizontal: spacing.s },
});
