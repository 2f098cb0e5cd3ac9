import type { Ref } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { Heading } from "app/components/texts/Heading";
import { useFormattedDescription } from "app/components/texts/useFormattedDescription";
import { checkIfStringIsHTML } from "app/core/helpers/texts";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type DescriptionSheetProps = { ref: Ref<BottomSheetModalHandle>; titleTx: TxKey | undefined; description?: string };

const SNAP_POINTS = ["75%"];

/** A bottom sheet with a longer text, plain or HTML, under a title. */
export const DescriptionSheet = ({ ref, titleTx, description = "" }: DescriptionSheetProps) => {
  const { renderFormattedDescription } = useFormattedDescription({
    description,
    htmlFormatting: true,
    fadeInAnimation: true,
    showsVerticalScrollIndicator: false,
  });
  return (
    <BottomSheetModal ref={ref} snapPoints={SNAP_POINTS} label={translate(titleTx)}>
      <Heading preset="section" tx={titleTx} style={styles.title} />
      {checkIfStringIsHTML(description) ? (
        renderFormattedDescription()
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>{renderFormattedDescription()}</ScrollView>
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  title: { textAlign: "center", marginHorizontal: spacing.xs, marginBottom: spacing.xs },
});
