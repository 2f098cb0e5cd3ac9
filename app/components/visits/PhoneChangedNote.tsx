import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";

const HINT_SHOWING_DELAY_VERY_LONG = 15_000;

/** Says for a while that the doctor will call another number. */
export const PhoneChangedNote = () => {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), HINT_SHOWING_DELAY_VERY_LONG);
    return () => clearTimeout(timer);
  }, []);
  return (
    isShown && (
      <View style={styles.note}>
        <Icon icon={Icons.SUCCESS} size={15} />
        <Announcement preset="small" tx="schedule.numberChanged" />
      </View>
    )
  );
};

const styles = StyleSheet.create({ note: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs } });
