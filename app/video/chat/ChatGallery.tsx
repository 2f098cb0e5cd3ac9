import { observer } from "mobx-react-lite";
import { PhotoGallery } from "app/components/media/PhotoGallery";
import { toDocumentFile } from "app/video/chat/toDocumentFile";
import type { VideoLocalStore } from "app/video/VideoLocalStore";

/** The pictures of the chat, the oldest first. */
export const ChatGallery = observer(function ChatGallery({ video }: { video: VideoLocalStore }) {
  const { imageMessages, selectedImageIndex, isGalleryOpen, setSelectedImageIndex, saveFile } = video;
  return (
    <PhotoGallery
      infoVisible
      documentFilesImage={imageMessages.map(toDocumentFile)}
      initialIndex={imageMessages.findIndex(({ index }) => index === selectedImageIndex)}
      isGalleryOpen={isGalleryOpen}
      hideGallery={() => setSelectedImageIndex(-1)}
      onPressSave={saveFile}
    />
  );
});
