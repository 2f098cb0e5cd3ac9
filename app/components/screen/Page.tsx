import { pageContent } from "app/components/screen/pageContent";
import { Screen, type ScreenProps } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import type { TxKey } from "app/core/translate";

type PageProps = Pick<ScreenProps, "children" | "footer" | "onRefresh" | "refreshing" | "scrollRef"> & {
  titleTx?: TxKey;
  /** In place of a key. */
  title?: string;
};

/** A page to be read from top to bottom, with the way back above it. */
export const Page = ({ titleTx, title, ...screen }: PageProps) => (
  <Screen
    {...screen}
    preset="scroll"
    unsafe
    safeAreaEdges={["bottom"]}
    headerOptions={{ headerTx: titleTx, headerText: title, fixed: true, onLeftPress: goBack }}
    childContainerStyle={pageContent}
  />
);
