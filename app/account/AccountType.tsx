import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { validateAccount } from "app/core/navigation/validateAccount";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type AccountTypeProps = { isFull: boolean; childId?: number };

/** How far an account reaches, and how a basic one comes to reach further. */
export const AccountType = ({ isFull, childId }: AccountTypeProps) => {
  const { modalStore } = useStores().stores;
  return (
    <View>
      <View style={styles.label}>
        <Text preset="regularBoldTighter" tx="details.accountType" />
        {!isFull && (
          <Icon
            icon={Icons.QUESTION_THIN}
            size={20}
            accessibilityLabel={translate("settings.aboutAccountType")}
            onPress={() => modalStore.openSimpleInfoModal("settings.accountTypeInfo")}
          />
        )}
      </View>
      {isFull ? (
        <Text preset="regularTighter" tx="accountTypes.full" />
      ) : (
        <Text preset="regularTighter">
          {`${translate("accountTypes.basic")}. `}
          <Text
            preset="link"
            tx="settings.howToValidateAccount"
            style={styles.link}
            onPress={() => validateAccount({ childId })}
          />
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  label: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  link: { color: color.primary, lineHeight: 24 },
});
