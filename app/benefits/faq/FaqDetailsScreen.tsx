import { Page } from "app/components/screen/Page";
import { Heading } from "app/components/texts/Heading";
import { Markdown } from "app/components/texts/Markdown";
import { baseMarkdownStyles } from "app/components/texts/markdownStyles";
import type { ScreenProps } from "app/core/navigation/ScreenTable";

const answerStyles = { ...baseMarkdownStyles, image: { width: "100%", maxWidth: 800 } } as const;

/** One question with its answer. */
export const FaqDetailsScreen = ({ route }: ScreenProps<"FaqDetails">) => (
  <Page titleTx="menu.support">
    <Heading level={1} preset="section" text={route.params.title} />
    <Markdown text={route.params.question} styles={answerStyles} />
  </Page>
);
