import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { SimpleModal } from "app/components/modals/SimpleModal";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { useStores } from "app/core/useStores";

/**
 * Over the preparations, while the visit is called for. It stays beside them, as the call may begin sooner than an iPhone
 * has opened it: gone by then, it would cover the whole call, unseen.
 */
export const VideoConnecting = observer(function VideoConnecting({ isInCall }: { isInCall: boolean }) {
  const { videoCallLoading, videoCallLoadingSucceeded } = useStores().stores.appStore;
  return (
    <SimpleModal
      show={!isInCall && (videoCallLoading || videoCallLoadingSucceeded)}
      icon={videoCallLoadingSucceeded ? Icons.SUCCESS_BIG : Icons.LOADING_BIG}
      tx="video.pendingConnection"
      containerStyle={styles.overlay}
      textStyle={styles.text}
    />
  );
});

const styles = StyleSheet.create({
  overlay: { backgroundColor: color.transparentDarkBackground },
  text: { color: color.textWhite },
});
