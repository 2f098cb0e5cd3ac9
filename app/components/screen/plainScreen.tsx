import { useNavigation } from "@react-navigation/native";
import { Screen } from "app/components/screen/Screen";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { TxKey } from "app/core/translate";

const PlainScreen = ({ titleTx }: { titleTx: TxKey }) => {
  const navigation = useNavigation();
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate(HOME_DEFAULT_PATH));
  return <Screen preset="scroll" unsafe headerOptions={{ headerTx: titleTx, fixed: true, onLeftPress: leave }} />;
};

/** Stands in for a feature that isn't built yet, so that every way to it can be walked already. */
export const plainScreen = (titleTx: TxKey) => () => <PlainScreen titleTx={titleTx} />;
