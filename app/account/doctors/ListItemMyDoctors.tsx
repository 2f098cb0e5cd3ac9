import { StyleSheet } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { TapArea } from "app/components/buttons/TapArea";
import { Touchable } from "app/components/buttons/Touchable";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Text } from "app/components/texts/Text";
import type { Personnel } from "app/core/entities/search";
import { labelWith } from "app/core/helpers/labelWith";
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
      <PersonnelImage barcodeImage={picture} size={64} style={styles.photo} />
      <Touchable style={styles.name} onPress={showProfile}>
        <Text preset="regularBoldTighter" text={title} />
      </Touchable>
      <ButtonIcon
        preset="bookingCard"
        leftIcon={Icons.CALENDAR_CHANGE}
        tx="schedule.bookRegistration"
        accessibilityLabel={labelWith("schedule.bookRegistration", title)}
        style={styles.button}
        onPress={() => onPressBook(item)}
      />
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
  name: { flexGrow: 1, minHeight: 44, justifyContent: "center" },
  button: { backgroundColor: color.primary },
});
