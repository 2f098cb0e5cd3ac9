import { StyleSheet } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { PressedHeading } from "app/components/buttons/PressedHeading";
import { TapArea } from "app/components/buttons/TapArea";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import type { Personnel } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";

type ListItemMyDoctorsProps = {
  item: Personnel;
  navigateToPersonnel: (id: number) => void;
  onPressBook: (doctor: Personnel) => unknown;
};

const PHOTO_ABOVE = 30;

/** A doctor whom the patient knows. */
export const ListItemMyDoctors = ({ item, navigateToPersonnel, onPressBook }: ListItemMyDoctorsProps) => {
  const { id, picture, title } = item;
  const showProfile = () => navigateToPersonnel(id);
  return (
    <TapArea style={styles.card} onPress={showProfile}>
      <NamedCard isTitled name={title}>
        <PersonnelImage barcodeImage={picture} size={64} style={styles.photo} />
        <PressedHeading level={3} containerStyle={styles.grown} style={styles.name} onPress={showProfile}>
          <Text preset="regularBoldTighter" text={title} />
        </PressedHeading>
        <ButtonIcon
          preset="bookingCard"
          leftIcon={Icons.CALENDAR_CHANGE}
          tx="schedule.bookRegistration"
          style={styles.button}
          onPress={() => onPressBook(item)}
        />
      </NamedCard>
    </TapArea>
  );
};

const styles = StyleSheet.create({
  card: {
    ...whiteCard,
    width: 272,
    marginTop: PHOTO_ABOVE,
    marginRight: spacing.s,
    padding: 20,
    paddingTop: 0,
  },
  photo: { marginTop: -PHOTO_ABOVE },
  grown: { flexGrow: 1 },
  name: { flexGrow: 1, minHeight: 44, justifyContent: "center" },
  button: { backgroundColor: color.primary },
});
