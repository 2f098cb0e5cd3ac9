import type { ReactNode } from "react";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { pageContent } from "app/components/screen/pageContent";
import type { TxKey } from "app/core/translate";

/** The first screen of a feature, where it is read from top to bottom. */
export const FeaturePage = ({ titleTx, children }: { titleTx: TxKey; children: ReactNode }) => (
  <FeatureScreen preset="scroll" safeAreaEdges={["bottom"]} titleTx={titleTx} childContainerStyle={pageContent}>
    {children}
  </FeatureScreen>
);
