import { observer } from "mobx-react-lite";
import { wideColumn } from "app/components/screen/pageContent";
import { Screen, type ScreenProps } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";

type FeatureScreenProps = Omit<ScreenProps, "headerOptions"> & { titleTx: TxKey };

/** The first screen of a feature. Where the menu that leads there stands beside it, it needs no way back. */
export const FeatureScreen = observer(function FeatureScreen({ titleTx, ...screen }: FeatureScreenProps) {
  const { isWebAndIsLargerScreen } = useStores().stores.layoutStore;
  return (
    <Screen
      preset="fixed"
      isWide={isWebAndIsLargerScreen}
      unsafe
      {...screen}
      childContainerStyle={[screen.childContainerStyle, isWebAndIsLargerScreen && wideColumn]}
      headerOptions={{ headerTx: titleTx, fixed: true, hideBackIcon: isWebAndIsLargerScreen, onLeftPress: goBack }}
    />
  );
});
