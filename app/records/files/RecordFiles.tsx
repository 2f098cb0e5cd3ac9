import { useState } from "react";
import { ListDocumentPdf } from "app/components/lists/ListDocumentPdf";
import { PhotoGallery } from "app/components/media/PhotoGallery";
import { type DocumentFile, DocumentMediaType, type SaveFileType } from "app/core/entities/document";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

type RecordFilesProps = {
  files: DocumentFile[];
  /** What the PDF files are, for analytics. */
  pdfType: SaveFileType;
};

const isPicture = ({ mediaType, b64Content }: DocumentFile) => Boolean(mediaType?.includes("image") && b64Content);

/** The files of one record: PDF files open in their view, pictures in the gallery, and what no view shows is saved. */
export const RecordFiles = ({ files, pdfType }: RecordFilesProps) => {
  const { documentStore } = useStores().stores;
  const [openPicture, setOpenPicture] = useState<number>();
  const pictures = files.filter(isPicture);

  const open = (file: DocumentFile) => {
    if (!documentStore.checkContent(file)) return undefined;
    if (file.mediaType === DocumentMediaType.PDF) {
      navigate("PdfView", { fileType: pdfType, file });
    } else if (isPicture(file)) {
      setOpenPicture(pictures.indexOf(file));
    } else {
      return documentStore.onPressSaveItem(file);
    }
    return undefined;
  };
  return (
    <>
      <ListDocumentPdf documentFiles={files} onPressItem={open} />
      <PhotoGallery
        infoVisible={pictures.length > 1}
        documentFilesImage={pictures}
        initialIndex={openPicture ?? 0}
        isGalleryOpen={openPicture !== undefined}
        hideGallery={() => setOpenPicture(undefined)}
        onPressSave={documentStore.onPressSaveItem}
      />
    </>
  );
};
