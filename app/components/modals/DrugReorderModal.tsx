import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { AlertButtons } from "app/components/modals/AlertButtons";
import { ModalCard } from "app/components/modals/ModalCard";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { openBesides } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Tells which drugs of a prescription can be ordered again and which need a visit first. */
export const DrugReorderModal = observer(function DrugReorderModal() {
  const { drugReorderModal, isVisibleDrugReorderModal, setVisibleDrugReorderModal } = useStores().stores.modalStore;
  if (!drugReorderModal) return null;

  const { accountId, drugsOrderableNames, drugsUnorderableNames, buttons } = drugReorderModal;
  const hide = () => setVisibleDrugReorderModal(false);
  const book = () => {
    hide();
    openBesides("FiltersSearch", { accountId });
  };
  return (
    <ModalCard
      visible={isVisibleDrugReorderModal}
      label={translate(
        drugsOrderableNames.length > 0 ? "prescription.youCanOrderOnlyTheseDrugs" : "prescription.toOrderThese",
      )}
      onRequestClose={hide}
    >
      <MoreBelow>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {drugsOrderableNames.length > 0 && (
            <>
              <Heading level={1} preset="regular" tx="prescription.youCanOrderOnlyTheseDrugs" />
              <DrugNames names={drugsOrderableNames} />
            </>
          )}
          {drugsUnorderableNames.length > 0 && (
            <>
              <Text tx="prescription.toOrderThese" style={styles.secondPart} />
              <DrugNames names={drugsUnorderableNames} />
              <Text>
                {translate("prescription.youNeedToBook")}{" "}
                <Text preset="linkColored" tx="prescription.book" onPress={book} />
              </Text>
            </>
          )}
        </ScrollView>
      </MoreBelow>
      {buttons && <AlertButtons buttonsVertical buttons={buttons} />}
    </ModalCard>
  );
});

const DrugNames = ({ names }: { names: string[] }) => names.map((name) => <FormattedTextItem key={name} text={name} />);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { padding: spacing.l, paddingBottom: spacing.xs },
  secondPart: { marginTop: spacing.s },
});
