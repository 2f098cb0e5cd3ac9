import { observer } from "mobx-react-lite";
import { BackButton } from "app/components/screen/BackButton";
import { Page } from "app/components/screen/Page";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { useTokenRefresh } from "app/core/useTokenRefresh";
import { isWeb } from "app/platform/flags";
import { stay } from "app/video/stay";
import { useCheckVideoAudioPermissions } from "app/video/useCheckVideoAudioPermissions";
import { Video } from "app/video/Video";
import { VideoPermissionNotGranted } from "app/video/VideoPermissionNotGranted";

/** A visit by video, once the doctor can see and hear the patient. */
export const VideoScreen = observer(function VideoScreen({ route }: ScreenProps<"Video">) {
  const { authStore } = useStores().stores;
  useTokenRefresh(authStore.refreshToken, authStore.signIn.updateToken);
  const { isCheckDone, isGranted } = useCheckVideoAudioPermissions();
  return (
    <>
      {!isWeb && <BackButton onPress={stay} />}
      {isGranted ? (
        <Video booking={route.params.booking} />
      ) : (
        <Page titleTx="video.title">{isCheckDone && <VideoPermissionNotGranted />}</Page>
      )}
    </>
  );
});
