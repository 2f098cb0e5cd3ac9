export const myData = {
  title: "Moje dane",
};
