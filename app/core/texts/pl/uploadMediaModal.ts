export const uploadMediaModal = {
  fromGallery: "Galeria",
  fromCamera: "Aparat",
  files: "Pliki",
};
