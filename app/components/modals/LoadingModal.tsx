import { observer } from "mobx-react-lite";
import { Loading } from "app/components/Loading";
import { color } from "app/core/theme/color";
import { useStores } from "app/core/useStores";

const veilColor = color.transparentHex({ hex: color.background, alpha: 0.75 });

/** Covers the app while it works on something that nothing else may happen beside. */
export const LoadingModal = observer(function LoadingModal() {
  const { appLoading } = useStores().stores.appStore;
  return <Loading isLoading={appLoading} veilColor={veilColor} />;
});
