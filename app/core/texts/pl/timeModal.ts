export const timeModal = {
  from: "Od",
  to: "Do",
  selectHours: "Wybierz godziny",
};
