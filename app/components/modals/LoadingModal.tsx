import { observer } from "mobx-react-lite";
import { Loading } from "app/components/screen/Loading";
import { useLateEnd } from "app/components/screen/useLateEnd";
import { color } from "app/core/theme/color";
import { useStores } from "app/core/useStores";

const veilColor = color.transparentHex({ hex: color.background, alpha: 0.75 });

/** Work of several steps is one wait, though the flag goes off between them. */
const STEP_GAP = 100;

/** Covers the app while it works on something that nothing else may happen beside. */
export const LoadingModal = observer(function LoadingModal() {
  const { appLoading } = useStores().stores.appStore;
  const isLoading = useLateEnd(appLoading, STEP_GAP);
  return <Loading isLoading={isLoading} veilColor={veilColor} />;
});
