import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import {
  type OrthopedicSurveyLocalStore,
  SelectedInjuryTimeType,
} from "app/benefits/assistance/OrthopedicSurveyLocalStore";
import { Button } from "app/components/buttons/Button";
import { Checkbox } from "app/components/choices/Checkbox";
import { column } from "app/components/screen/pageContent";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type OrthopedicSurveyProps = { survey: OrthopedicSurveyLocalStore; onRejected: () => void };

/** Whether the patient needs help at once. */
export const OrthopedicSurvey = observer(function OrthopedicSurvey({ survey, onRejected }: OrthopedicSurveyProps) {
  const texts = "myPackage.medicalAssistance.orthopedic.survey";
  const { isInjured, selectedInjuryTime, isInPain, answer } = survey;
  return (
    <View style={styles.survey}>
      <YesNoQuestion
        tx={`${texts}.firstQuestion`}
        isYes={isInjured}
        onYes={() => answer({ isInjured: true })}
        onNo={onRejected}
      />
      <Question tx={`${texts}.secondQuestion.whenInjuryOccurred`}>
        {Object.values(SelectedInjuryTimeType).map((time) => (
          <Checkbox
            key={time}
            multiline
            accessibilityRole="radio"
            tx={`${texts}.secondQuestion.${time}`}
            value={time === selectedInjuryTime}
            onToggle={() => answer({ selectedInjuryTime: time })}
          />
        ))}
      </Question>
      <YesNoQuestion
        tx={`${texts}.thirdQuestion`}
        isYes={isInPain}
        onYes={() => answer({ isInPain: true })}
        onNo={onRejected}
      />
    </View>
  );
});

const Question = ({ tx, children }: { tx: TxKey; children: ReactNode }) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={translate(tx)} style={styles.question}>
    <Text preset="regularBoldTighter" tx={tx} />
    {children}
  </View>
);

type YesNoQuestionProps = { tx: TxKey; isYes: boolean; onYes: () => void; onNo: () => void };

const YesNoQuestion = ({ tx, isYes, onYes, onNo }: YesNoQuestionProps) => (
  <Question tx={tx}>
    <View style={styles.answers}>
      <Button
        accessibilityRole="radio"
        aria-checked={false}
        preset="third"
        tx="myPackage.medicalAssistance.orthopedic.survey.no"
        style={styles.answer}
        onPress={onNo}
      />
      <Button
        accessibilityRole="radio"
        aria-checked={isYes}
        preset={isYes ? "thirdSelected" : "third"}
        tx="myPackage.medicalAssistance.orthopedic.survey.yes"
        style={styles.answer}
        onPress={onYes}
      />
    </View>
  </Question>
);

const styles = StyleSheet.create({
  survey: { ...column, gap: spacing.l },
  question: { gap: spacing.xxs },
  answers: { flexDirection: "row", gap: spacing.s },
  answer: { flex: 1, maxWidth: 300 },
});
