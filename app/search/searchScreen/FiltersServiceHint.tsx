import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { DescriptionSheet } from "app/components/sheets/DescriptionSheet";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import type { Service } from "app/core/entities/search";
import { labelWith } from "app/core/helpers/labelWith";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** What the chosen service is, and how to get ready for it. */
export const FiltersServiceHint = ({ selectedServices: [service] }: { selectedServices: Service[] }) => {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const explain = () => {
    trackEvent("filter_see_what_is_service");
    sheet.current?.present();
  };
  if (!service?.description && !service?.info) return null;
  return (
    <View style={styles.hint}>
      {service.description && (
        <Text preset="small">
          {translate("search.whatIsThatService")}
          <Text
            preset="linkSmallColored"
            tx="common.see"
            accessibilityLabel={labelWith("common.see", translate("search.whatIsThatService"))}
            onPress={explain}
          />
        </Text>
      )}
      {service.info && (
        <TextHint
          enableBottomSheetModal
          title={translate("search.prepare")}
          linkText={translate("search.check")}
          bottomModalTitle="search.prepare"
          bottomModalDescription={service.info}
          analyticsTrackEvent="filters_prepare_to_visit"
        />
      )}
      <DescriptionSheet ref={sheet} titleTx="search.whatIsThatService" description={service.description} />
    </View>
  );
};

const styles = StyleSheet.create({ hint: { paddingHorizontal: spacing.s } });
