/*
 * Lays a banner over the map while towns are chosen, with a link that lifts the restriction and a
 * cross that hides the banner. The chosen towns come from the filter store, and the dismissal is
 * remembered here for just that set of towns, until the component unmounts.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** A chosen town leaves the facilities of others out of the map. */
export const HiddenFacilitiesHint = observer(function HiddenFacilitiesHint({ search }: { search: () => void }) {
  const { filterStore } = useStores().stores;
  // Joined into a string so that two renders compare by value: ids 3 and 7 give "3,7", and no
  // towns give "".
  const towns = filterStore
    .selectedOf(Filters.LOCATION)
    .map(({ id }) => id)
    .join();
  const [dismissedFor, setDismissedFor] = useState("");
  // After "3,7" is dismissed, choosing only 3 gives "3" and the banner comes back. The empty
  // string is caught first, so the initial state of dismissedFor hides nothing by itself.
  if (!towns || towns === dismissedFor) return null;
  // Chosen personnel are given up along with the towns, and the caller's search is handed on to
  // the store.
  const reset = () => filterStore.replace({ location: [], personnel: [] }, search);
  return (
    <View style={styles.banner}>
      <Announcement
        preset="smallTighter"
        spoken={translate("map.resetFiltersToSeeAllFacilities") + translate("map.resetFilters")}
        style={styles.text}
      >
        <Text preset="smallTighter" tx="map.resetFiltersToSeeAllFacilities" />
        <Text preset="linkSmallColored" tx="map.resetFilters" onPress={reset} />
      </Announcement>
      <Icon icon={Icons.CLOSE} size={14} onPress={() => setDismissedFor(towns)} />
    </View>
  );
});

const styles = StyleSheet.create({
  banner: {
    ...SHADOW_LIGHT,
    position: "absolute",
    top: 85,
    left: spacing.s,
    right: spacing.s,
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.s,
    padding: spacing.s,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  text: { flex: 1 },
});
