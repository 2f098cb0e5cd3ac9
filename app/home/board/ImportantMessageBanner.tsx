import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { useNativeDriver } from "app/platform/animationDriver";

const FADE = 1000;

/** Leads to the one message that nobody should miss. One that is expected has its room, so that nothing moves. */
export const ImportantMessageBanner = observer(function ImportantMessageBanner() {
  const { importantMessageStore } = useStores().stores;
  const title = importantMessageStore.importantMessage?.title;
  if (title) return <Banner title={title} />;
  return importantMessageStore.isExpected ? <View style={styles.room} /> : null;
});

const Banner = ({ title }: { title: string }) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE, useNativeDriver }).start();
  }, [opacity]);

  const open = () => {
    trackEvent("dashboard_important_message", { value: title });
    navigate("HomeMessage");
  };
  return (
    <Animated.View style={[styles.room, { opacity }]}>
      <Touchable style={styles.banner} onPress={open}>
        <Text preset="regularTighter" text={title} style={styles.title} />
        <Icon icon={Icons.RIGHT_ARROW} size={14} />
      </Touchable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  room: { minHeight: 48, marginHorizontal: spacing.s, marginBottom: spacing.xxs },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xs,
    minHeight: 48,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: 12,
    backgroundColor: color.secondary,
  },
  title: { flex: 1 },
});
