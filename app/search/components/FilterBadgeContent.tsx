/*
 * Draws the inside of a filter badge: a service with its method below, a facility with its
 * distance and subtitle, and for other kinds just the title, under a spinner while it loads. The
 * three layouts share the same title and second line, which take their colours from the state of
 * the badge. Nothing is kept here, so the look follows from the props alone.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import type { Facility, FilterBadge, Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { isService, matchIconToServiceMethod, translateServiceMethod } from "app/core/helpers/serviceMethod";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type FilterBadgeContentProps = {
  item: FilterBadge;
  /** The facility that the patient likes best, by its id. */
  favoriteFacility?: number | null;
};

/** What a badge of the visit search says, by its kind. */
export const FilterBadgeContent = ({ item, favoriteFacility }: FilterBadgeContentProps) => {
  // The kind alone doesn't make the item a `Service`; `isService` narrows the type for
  // `ServiceContent`. A badge that fails the check falls through to the plain title.
  if (item.filterName === Filters.SERVICES && isService(item)) return <ServiceContent item={item} />;
  if (item.filterName === Filters.FACILITIES) {
    // With no favourite the value is null or undefined, which equals no numeric id, so no facility
    // gets the star.
    return <FacilityContent item={item} isFavorite={favoriteFacility === item.id} />;
  }
  // While loading, the title stays in place, faint, and keeps the size of the badge; the spinner
  // is laid over it and takes no room.
  return (
    <View>
      <Title item={item} isFaint={item.isLoading} />
      {item.isLoading && (
        <Spinner
          size="small"
          color={item.isSelected ? color.textWhite : color.primary}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
};

const ServiceContent = ({ item }: { item: Service }) => (
  <View>
    <Title item={item} />
    <View style={styles.method}>
      <Icon icon={matchIconToServiceMethod(item.serviceGroup)} size={13} style={iconColor(item)} />
      <SecondLine item={item} text={translateServiceMethod(item.serviceGroup)} />
    </View>
  </View>
);

const FacilityContent = ({ item, isFavorite }: { item: FilterBadge | Facility; isFavorite: boolean }) => (
  <View>
    <View style={styles.facility}>
      {isFavorite && <Icon icon={Icons.STAR_RED} size={18} style={item.isSelected && styles.whiteIcon} />}
      <Title item={item} />
      {item.titleRightIcon && item.titleRightText && (
        <View style={styles.distance}>
          <Icon icon={item.titleRightIcon} size={12} style={iconColor(item)} />
          <SecondLine item={item} text={item.titleRightText} />
        </View>
      )}
    </View>
    {item.subtitle && <SecondLine item={item} text={item.subtitle} />}
  </View>
);

/**
 * Later styles win: the state colour replaces the light brown, and undefined leaves it. Faintness
 * changes just the opacity, so it goes with any colour.
 */
const Title = ({ item, isFaint }: { item: FilterBadge; isFaint?: boolean }) => (
  <Text preset="smallTighter" text={item.title} style={[styles.title, colorOf(item), isFaint && styles.faint]} />
);

const SecondLine = ({ item, text }: { item: FilterBadge; text: string }) => (
  <Text
    preset="smallerMinus"
    text={text}
    style={[styles.second, (item.isSelected || item.isDisabled) && colorOf(item)]}
  />
);

/**
 * Disabled comes before selected: a badge that is both gets light grey text, not white. Undefined
 * means that the text keeps its own colour.
 */
const colorOf = ({ isSelected, isDisabled }: FilterBadge) => {
  if (isDisabled) return styles.disabled;
  return isSelected ? styles.selected : undefined;
};

const iconColor = (item: FilterBadge) => ({ tintColor: item.isSelected ? color.textWhite : palette.grey3 });

/**
 * Defined below the components that use it, which works because they read it when rendering, after
 * the module has been evaluated.
 */
const styles = StyleSheet.create({
  title: { color: palette.lightBrown, textAlign: "center" },
  second: { color: palette.grey3 },
  selected: { color: color.textWhite },
  whiteIcon: { tintColor: color.textWhite },
  disabled: { color: palette.lightGrey },
  faint: { opacity: 0.4 },
  method: { flexDirection: "row", alignItems: "center", justifyContent: "center", columnGap: spacing.xxxs },
  facility: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxxs },
  distance: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxxs, marginLeft: "auto" },
});
