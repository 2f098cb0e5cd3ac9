import { observer } from "mobx-react-lite";
import { useState } from "react";
import { SectionList, StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Checkbox } from "app/components/choices/Checkbox";
import { TextField } from "app/components/fields/TextField";
import { TextFieldSearch } from "app/components/fields/TextFieldSearch";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Icon } from "app/components/media/Icon";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { withoutCapitals } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { HazardsLocalStore } from "app/occupational/form/HazardsLocalStore";
import { ReferralStepIndicator } from "app/occupational/form/ReferralStepIndicator";
import { SelectedHazards } from "app/occupational/form/SelectedHazards";
import { ShadowButton } from "app/occupational/form/ShadowButton";
import { isIOS } from "app/platform/flags";

/** The last step of a referral: what is harmful at work. How many there are is asked for, so that none is missed. */
export const ReferralHazardsScreen = observer(function ReferralHazardsScreen({
  navigation,
  route,
}: ScreenProps<"ReferralHazards">) {
  const { examinationStore, modalStore, occupationalMedicineStore } = useStores().stores;
  const { exposures } = occupationalMedicineStore;
  const [local] = useState(() => new HazardsLocalStore(exposures));
  const { filteredData, selectedHazards, typedCount } = local;

  const submit = async () => {
    if (typedCount !== selectedHazards.length) {
      modalStore.openSimpleInfoModal("occupationalMedicine.referralHazards.mismatchCountError");
      return;
    }
    const ids = selectedHazards.map(({ id }) => id);
    examinationStore.setOccupationalReferralFormField("exposuresIds", ids);
    const isCreated = await examinationStore.createOccupationalReferral();
    if (isCreated) navigation.navigate("OccupationalReferralList", { redirectToFiltersSchedule: true });
  };
  return (
    <Screen
      preset="fixed"
      unsafe
      // The list needs the room more than the panel below it.
      avoidsKeyboard={isIOS}
      headerOptions={{ headerTx: "occupationalMedicine.form.title", fixed: true, onLeftPress: goBack }}
    >
      <SectionList
        style={styles.list}
        sections={filteredData}
        extraData={selectedHazards}
        keyExtractor={({ id }) => String(id)}
        stickySectionHeadersEnabled={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        ListHeaderComponent={<Questions local={local} firstNumber={route.params?.hasSanitaryReferral ? 7 : 6} />}
        ListEmptyComponent={<NoHazards />}
        renderSectionHeader={({ section: { title } }) => (
          <SectionHeader title={title} isOpen={local.isOpen(title)} onPress={() => local.toggleSection(title)} />
        )}
        renderItem={({ item: { id, name } }) => (
          <Checkbox
            multiline
            text={withoutCapitals(name)}
            textPreset={local.isSelected(id) ? "regularBoldTighter" : "regularTighter"}
            value={local.isSelected(id)}
            onToggle={() => local.handleCheckChange(id)}
          />
        )}
      />
      <ShadowButton txButton="common.next" disabled={typedCount === 0 || selectedHazards.length === 0} onPress={submit}>
        <SelectedHazards hazards={selectedHazards} onRemove={local.handleCheckChange} />
      </ShadowButton>
    </Screen>
  );
});

const Questions = observer(function Questions({
  local,
  firstNumber,
}: {
  local: HazardsLocalStore;
  firstNumber: number;
}) {
  const question = (key: "hazardCount" | "hazardQuestion", stepNumber: number) =>
    translate(`occupationalMedicine.referralHazards.${key}`, { stepNumber });
  const countQuestion = question("hazardCount", firstNumber);
  return (
    <View style={styles.questions}>
      <ReferralStepIndicator currentStep="harmfulFactors" />
      <View style={styles.question}>
        <Text preset="regularBoldTighter" text={countQuestion} />
        <TextField
          accessibilityLabel={countQuestion}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={2}
          value={local.hazardCount}
          containerStyle={styles.count}
          onChangeText={local.setHazardCount}
        />
      </View>
      <View style={styles.question}>
        <Text preset="regularBoldTighter" text={question("hazardQuestion", firstNumber + 1)} />
        <TextFieldSearch
          placeholderTx="occupationalMedicine.referralHazards.hazardSearchPlaceholder"
          returnKeyType="done"
          value={local.searchQuery}
          clearOnPress={() => local.setSearchQuery("")}
          onChangeText={local.setSearchQuery}
        />
      </View>
    </View>
  );
});

const NoHazards = observer(function NoHazards() {
  const { exposures } = useStores().stores.occupationalMedicineStore;
  if (exposures.state === "loading") return <Spinner />;
  if (exposures.state === "failed") return <FailedLoad onRetry={exposures.load} />;
  return <Announcement preset="description" tx="search.emptyList" />;
});

type SectionHeaderProps = { title: string; isOpen: boolean; onPress: () => void };

const SectionHeader = ({ title, isOpen, onPress }: SectionHeaderProps) => (
  <Touchable aria-expanded={isOpen} style={styles.section} onPress={onPress}>
    <Text preset="regularTighter" text={withoutCapitals(title)} style={styles.title} />
    <Icon icon={isOpen ? Icons.UP_ARROW : Icons.DOWN_ARROW} size={16} />
  </Touchable>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { ...pageContent, gap: 0 },
  questions: { gap: spacing.s },
  question: { gap: spacing.xxs },
  count: { width: 80, marginBottom: 0 },
  section: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: spacing.s,
    minHeight: 48,
    paddingVertical: spacing.xxs,
    borderBottomWidth: 1,
    borderBottomColor: color.dim,
  },
  title: { flex: 1 },
});
