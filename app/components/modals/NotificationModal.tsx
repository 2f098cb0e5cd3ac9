import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { Text } from "app/components/texts/Text";
import type { PushNotificationData } from "app/core/entities/push";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { useScreenReader } from "app/platform/screenReader";

const DURATION = 10_000;

/** The banner of a push message that arrives while the app is in use. */
export const NotificationModal = observer(function NotificationModal() {
  const { notificationStore, authStore } = useStores().stores;
  const { notification, isVisibleNotification, showMore, toggleShowMore, setVisibleNotification } = notificationStore;
  const isVisible = isVisibleNotification && authStore.isInside;
  // How long it takes to read a message out and to answer it nobody knows.
  const isReadOut = useScreenReader();
  // Each message has its full time, though it comes during the sign-in or right after another.
  useEffect(() => {
    if (!isVisible || !notification || isReadOut) return undefined;
    const timer = setTimeout(() => setVisibleNotification(false), DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, notification, isReadOut, setVisibleNotification]);
  return (
    <ModalWindow visible={isVisible} label={notification?.title || notification?.description}>
      {notification && (
        <View style={styles.panel}>
          <Head title={notification.title} showMore={showMore} onPress={toggleShowMore} />
          <Touchable style={styles.body} onPress={notificationStore.onNotificationPress}>
            <Message {...notification} showMore={showMore} />
          </Touchable>
        </View>
      )}
      <Touchable
        testID="hideNotification"
        accessibilityLabel={translate("alerts.close")}
        style={styles.rest}
        onPress={() => setVisibleNotification(false)}
      />
    </ModalWindow>
  );
});

type HeadProps = { title?: string; showMore: boolean; onPress: () => void };

const Head = ({ title, showMore, onPress }: HeadProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      accessibilityLabel={[title, translate(showMore ? "common.showLess" : "common.showMore")]
        .filter(Boolean)
        .join(", ")}
      aria-expanded={showMore}
      style={[styles.head, { paddingTop: top + spacing.s }]}
      onPress={onPress}
    >
      <View style={styles.title}>{Boolean(title) && <Text text={title} style={styles.white} />}</View>
      <Icon icon={Icons.DOWN_ARROW_GRAY} size={15} style={[styles.arrow, !showMore && styles.turned]} />
    </Touchable>
  );
};

const Message = (message: PushNotificationData & { showMore: boolean }) => {
  const { description, date, person, location, secondDescription, showMore } = message;
  return (
    <>
      <Text preset="description" numberOfLines={showMore ? 5 : 2}>
        {description}
        {Boolean(date) && <Text preset="bold" text={`\n${date}`} />}
        {Boolean(person) && `, ${person}`}
        {Boolean(location) && ","}
        {Boolean(location) && <Text preset="bold" text={` ${location}`} />}
      </Text>
      {showMore && Boolean(secondDescription) && <Text preset="description" text={secondDescription} />}
    </>
  );
};

const styles = StyleSheet.create({
  panel: { ...SHADOW_BIG, backgroundColor: color.background },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: spacing.s,
    paddingBottom: spacing.xxs,
    backgroundColor: color.primary,
  },
  title: { flex: 1 },
  white: { color: color.textWhite },
  arrow: { tintColor: color.textWhite },
  turned: { transform: [{ rotate: "180deg" }] },
  body: { padding: spacing.s },
  rest: { flex: 1 },
});
