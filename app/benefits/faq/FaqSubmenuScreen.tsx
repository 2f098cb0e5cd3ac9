import { View } from "react-native";
import { FaqRow } from "app/benefits/faq/FaqRow";
import { Page } from "app/components/screen/Page";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import type { FaqQuestion } from "app/core/entities/content";
import type { ScreenProps } from "app/core/navigation/ScreenTable";

/** The questions of one section. */
export const FaqSubmenuScreen = ({ navigation, route }: ScreenProps<"FaqSubmenu">) => {
  const { title, faq_items } = route.params.item.attributes;
  const open = ({ attributes }: FaqQuestion) => {
    trackEvent("faq_question_press", { value: attributes.title });
    navigation.navigate("FaqDetails", { title: attributes.title, question: attributes.content ?? "" });
  };
  return (
    <Page titleTx="menu.support">
      <Heading level={1} preset="section" text={title} />
      <View>
        {faq_items.data.map((question) => (
          <FaqRow key={question.id} entry={question} onPress={open} />
        ))}
      </View>
    </Page>
  );
};
