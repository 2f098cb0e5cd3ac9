import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { openAddress } from "app/platform/links";

type Way = string | { instruction: string; link: string; description: string };

/** How to get an account that shows results, and which results it doesn't show. */
export const AboutResults = () => {
  const { createAccount, validateAccount } = translate("testResultsDownload");
  return (
    <View style={styles.blocks}>
      <Text preset="regularTighter" tx="testResultsDownload.electronicTestResults" />
      <Ways intro={createAccount.intro} ways={Object.values(createAccount.methods)} />
      <Text preset="regularTighter" text={createAccount.note} />
      <Ways intro={validateAccount.intro} ways={Object.values(validateAccount.methods)} />
      <Text preset="regularTighter" tx="testResultsDownload.resultsPickupZEL" />
      <Text preset="regularTighter" tx="testResultsDownload.testTurnaroundTime" />
      <Text preset="regularTighter" tx="testResultsDownload.pickupInstructions" />
      <Text preset="regularTighter" tx="testResultsDownload.HIV_WRTestInfo" />
    </View>
  );
};

const Ways = ({ intro, ways }: { intro: string; ways: Way[] }) => (
  <View style={styles.ways}>
    <Text preset="regularTighter" text={intro} />
    {ways.map((way, index) => (
      <View key={typeof way === "string" ? way : way.link} style={styles.way}>
        <Text preset="regularTighter" text={`${index + 1}.`} />
        {typeof way === "string" ? (
          <Text preset="regularTighter" text={way} style={styles.wayText} />
        ) : (
          <Text preset="regularTighter" style={styles.wayText}>
            {way.instruction}
            <Text preset="linkColored" text={way.link} style={styles.link} onPress={() => openAddress(way.link)} />
            {way.description}
          </Text>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  blocks: { gap: spacing.s },
  ways: { gap: spacing.xxs },
  way: { flexDirection: "row", columnGap: spacing.xxs, paddingLeft: spacing.xxs },
  wayText: { flex: 1 },
  link: { lineHeight: 24 },
});
