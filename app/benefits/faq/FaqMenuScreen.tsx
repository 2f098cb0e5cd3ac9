import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FaqRow } from "app/benefits/faq/FaqRow";
import { LoadedList } from "app/components/lists/LoadedList";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { column } from "app/components/screen/pageContent";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import type { FaqEntry } from "app/core/entities/content";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { openAddress } from "app/platform/links";

const openHelpPage = () => openAddress(`https://${translate("support.helpLink")}`);

/** The sections of the help pages. */
export const FaqMenuScreen = observer(function FaqMenuScreen({ navigation }: ScreenProps<"FaqMenu">) {
  const { faqStore, layoutStore } = useStores().stores;
  const { faqs, getFAQs, state } = faqStore;
  const open = (item: FaqEntry) => {
    trackEvent("faq_section_press", { value: item.attributes.title });
    navigation.navigate("FaqSubmenu", { item });
  };
  return (
    <FeatureScreen titleTx="menu.support">
      <LoadedList
        isInTwoColumns={layoutStore.isWebAndIsLargerScreen}
        data={faqs}
        state={state}
        onRetry={getFAQs}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <FaqRow entry={item} onPress={open} />}
        ListHeaderComponent={
          <Text preset="section">
            {translate("support.getHelpOn")}
            <Text preset="linkSectionColored" tx="support.helpLink" onPress={openHelpPage} />
          </Text>
        }
        emptyTx={null}
        ListHeaderComponentStyle={styles.header}
        contentContainerStyle={styles.list}
      />
    </FeatureScreen>
  );
});

const styles = StyleSheet.create({
  list: { ...column, padding: spacing.s },
  header: { marginBottom: spacing.s },
});
