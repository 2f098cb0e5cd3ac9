import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";

const FIRST_COUNT = 15;
const SECOND = 1000;

const goHome = () => navigate(HOME_DEFAULT_PATH);

/** The visit is over; the home screen follows by itself in a moment, but not while something lies above this one. */
export const VideoEnded = ({ isCovered = false }: { isCovered?: boolean }) => {
  const [seconds, setSeconds] = useState(FIRST_COUNT);
  useEffect(() => {
    if (isCovered) return undefined;
    const timer = setTimeout(() => (seconds > 0 ? setSeconds(seconds - 1) : goHome()), SECOND);
    return () => clearTimeout(timer);
  }, [seconds, isCovered]);
  return (
    <>
      <Text preset="smallTighter" tx="video.redirectingIn" txOptions={{ seconds }} />
      <View style={styles.message}>
        <Icon icon={Icons.WELCOME_EMAIL} size={210} />
        <Announcement preset="big" tx="video.ended" />
      </View>
      <Button tx="video.goToMainScreen" onPress={goHome} />
    </>
  );
};

const styles = StyleSheet.create({
  message: { alignItems: "center", gap: spacing.l, paddingVertical: spacing.xl },
});
