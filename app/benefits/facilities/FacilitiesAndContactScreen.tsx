import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ContactInfo } from "app/benefits/facilities/ContactInfo";
import { ListItemFacilities } from "app/benefits/facilities/ListItemFacilities";
import { LoadedList } from "app/components/lists/LoadedList";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { column } from "app/components/screen/pageContent";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** How to reach the booking centre and every facility. */
export const FacilitiesAndContactScreen = observer(function FacilitiesAndContactScreen({
  navigation,
}: ScreenProps<"FacilitiesAndContact">) {
  const { facilitiesStore, layoutStore } = useStores().stores;
  const { allFacilities } = facilitiesStore;
  useEffect(() => {
    allFacilities.load();
  }, [allFacilities]);

  return (
    <FeatureScreen titleTx="contact.facilitiesAndContact">
      <LoadedList
        isInTwoColumns={layoutStore.isWebAndIsLargerScreen}
        data={allFacilities.value}
        state={allFacilities.state}
        onRetry={allFacilities.load}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ListItemFacilities
            item={item}
            onPressMapIcon={() => navigation.navigate("FacilitiesAndContactMap", { facility: item })}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View style={styles.header}>
            <ContactInfo />
            <Heading preset="section" tx="contact.facilities" />
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </FeatureScreen>
  );
});

const styles = StyleSheet.create({
  header: { gap: spacing.l },
  list: { ...column, padding: spacing.s, paddingBottom: spacing.xl },
});
