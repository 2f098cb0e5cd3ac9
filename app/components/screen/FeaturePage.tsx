import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { pageContent } from "app/components/screen/pageContent";
import type { ScreenProps } from "app/components/screen/Screen";
import type { TxKey } from "app/core/translate";

type FeaturePageProps = Pick<ScreenProps, "children" | "footer" | "isSending"> & { titleTx: TxKey };

/** The first screen of a feature, where it is read from top to bottom. */
export const FeaturePage = (page: FeaturePageProps) => (
  <FeatureScreen {...page} preset="scroll" childContainerStyle={pageContent} />
);
