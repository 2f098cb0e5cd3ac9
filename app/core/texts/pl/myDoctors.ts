export const myDoctors = {
  title: "Lekarze",
  notMadeAnyAppointmentWithAnyDoctor: "Brak wcześniejszych wizyt u lekarzy - zapisz się na swoją pierwszą wizytę",
  visitedDoctors: "Twoi dotychczasowi lekarze, u których możesz zaplanować kolejną wizytę",
};
