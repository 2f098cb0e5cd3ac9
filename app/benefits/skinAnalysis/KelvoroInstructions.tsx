import { View } from "react-native";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import { FormattedTextVariant } from "app/core/AlertModalConfig";

const STEPS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** How to take a photo by which a change can be judged. */
export const KelvoroInstructions = () => (
  <View>
    <Heading preset="bold" tx="kelvoro.instructions.photoGuidelines.title" />
    {STEPS.map((step, index) => (
      <FormattedTextItem
        key={step}
        variant={FormattedTextVariant.NumberedListText}
        index={index}
        tx={`kelvoro.instructions.photoGuidelines.step${step}`}
      />
    ))}
  </View>
);
