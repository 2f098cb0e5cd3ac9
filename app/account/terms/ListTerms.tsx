import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { translate } from "app/core/translate";
import { openTextLink } from "app/platform/openTextLink";

const documents = () => translate("settings.termsToDownload");

type ListTermsProps = { termsArray: (keyof ReturnType<typeof documents>)[] };

/** Links to the documents that the patient has accepted. */
export const ListTerms = ({ termsArray }: ListTermsProps) => (
  <View>
    {termsArray.map((name, index) => {
      const { title, link } = documents()[name];
      return (
        <View key={name}>
          {index > 0 && <Separator />}
          <Touchable accessibilityRole="link" style={styles.row} onPress={() => openTextLink(link)}>
            <Text preset="linkColored" text={title} />
          </Touchable>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { justifyContent: "center", minHeight: 44 } });
