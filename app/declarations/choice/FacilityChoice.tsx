import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { hasPosition } from "app/core/helpers/hasPosition";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListDropdownFacility } from "app/declarations/choice/ListDropdownFacility";

/** Which of the facilities with primary care is declared. */
export const FacilityChoice = observer(function FacilityChoice() {
  const { declarationForm, facilitiesStore } = useStores().stores;
  const { companyText, facility, openSelection, setFacility } = declarationForm;
  const { POZFacilities } = facilitiesStore;
  return (
    <View style={styles.choice}>
      <Heading level={1} preset="regularBoldTighter" tx="declaration.selectFacility" />
      <Text preset="description" tx="declaration.selectFacilityAllowToBook" />
      {POZFacilities.state === "loading" && <Spinner />}
      {POZFacilities.state === "failed" && <FailedLoad onRetry={openSelection} />}
      {POZFacilities.state === "ready" && (
        <ListDropdownFacility
          options={POZFacilities.value}
          currentOption={facility}
          emptyListText={translate("declaration.selectFacility")}
          onChangeFacility={setFacility}
          showIcon={hasPosition(facility?.address)}
          onPressIcon={() => facility && navigate("FacilitiesAndContactMap", { facility })}
        />
      )}
      {companyText !== "" && <Text preset="smallTighter" text={companyText} />}
    </View>
  );
});

const styles = StyleSheet.create({ choice: { gap: spacing.xxs } });
