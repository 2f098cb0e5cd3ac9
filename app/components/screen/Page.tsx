import { BackButton } from "app/components/screen/BackButton";
import { pageContent } from "app/components/screen/pageContent";
import { Screen, type ScreenProps } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import type { TxKey } from "app/core/translate";

type PageProps = Pick<
  ScreenProps,
  "children" | "endMatters" | "footer" | "isSending" | "onRefresh" | "refreshing" | "scrollRef"
> & {
  titleTx?: TxKey;
  /** Is seen in its place, where that is too little. The browser's tabs and history know only the key's words. */
  title?: string;
  /** A way back of its own, such as one that asks about changes first. */
  onBack?: () => unknown;
};

/** A page to be read from top to bottom, with the way back above it. */
export const Page = ({ titleTx, title, onBack, children, ...screen }: PageProps) => (
  <Screen
    {...screen}
    preset="scroll"
    unsafe
    headerOptions={{ headerTx: titleTx, headerText: title, fixed: true, onLeftPress: onBack ?? goBack }}
    childContainerStyle={pageContent}
  >
    {onBack && <BackButton onPress={onBack} />}
    {children}
  </Screen>
);
