import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import type { TriageNode } from "app/search/triageApi";

type TriageItemProps = {
  item: TriageNode;
  handleItemPress: (item: TriageNode) => Promise<void>;
  containerStyle?: StyleProp<ViewStyle>;
};

const icons: Record<string, Icons | undefined> = {
  call: Icons.CALL,
  wideo: Icons.WIDEO,
  referral: Icons.REFERRALS,
  prescription: Icons.PRESCRIPTION_TAB,
  vaccine: Icons.VACCINE,
  medicalCase: Icons.MEDICAL_CASE,
};

/** A statement that may fit the patient best. */
export const TriageItem = ({ item, handleItemPress, containerStyle }: TriageItemProps) => {
  const { featured, description, comment, iconName = "" } = item;
  const [isLoading, setIsLoading] = useState(false);
  const press = async () => {
    if (item.checkUrl) setIsLoading(true);
    await handleItemPress(item);
    setIsLoading(false);
  };
  return (
    <Touchable style={[styles.card, featured && styles.featuredCard, containerStyle]} onPress={press}>
      <View style={[styles.iconBox, featured && styles.featuredIconBox]}>
        <Icon
          icon={featured ? Icons.POINTER : (icons[iconName] ?? Icons.MEDICAL_CHART)}
          style={featured ? styles.featuredIcon : styles.icon}
        />
      </View>
      <View style={styles.texts}>
        {featured && <Text preset="smallerBold" tx="search.serviceTriage.suggested" style={styles.suggested} />}
        <Text preset="regularTighter" text={description} />
        {comment && <Text preset="smallGray" text={comment} />}
      </View>
      {isLoading ? (
        <Spinner size="small" />
      ) : (
        <Icon icon={Icons.RIGHT_ARROW} size={14} style={featured ? styles.featuredArrow : styles.arrow} />
      )}
    </Touchable>
  );
};

/** How far the icon stands out over the edge of the card. */
const OVERHANG = 20;

const styles = StyleSheet.create({
  card: {
    ...SHADOW_BIG,
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.s,
    minHeight: 100,
    marginLeft: OVERHANG,
    paddingVertical: spacing.s,
    paddingRight: spacing.s,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.white,
  },
  featuredCard: { borderColor: palette.green },
  iconBox: {
    alignItems: "center",
    justifyContent: "center",
    width: 52,
    height: 52,
    marginLeft: -OVERHANG,
    borderRadius: 12,
    backgroundColor: palette.lightPink,
  },
  featuredIconBox: { backgroundColor: palette.green },
  icon: { tintColor: color.black },
  featuredIcon: { tintColor: color.white },
  texts: { flex: 1 },
  suggested: { color: palette.green },
  arrow: { tintColor: color.primary },
  featuredArrow: { tintColor: palette.green },
});
