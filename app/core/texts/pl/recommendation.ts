export const recommendation = {
  bookFor: "Umów wizytę dla:",
  yourLastVisit: "Ostatnia wizyta",
  was: "- ostatnio",
  ago: "temu",
  rememberToCheck: "Pamiętaj o regularnych kontrolach.",
  lastVisitDate: "Data wizyty:",
  time: {
    lessThanMonth: "mniej niż miesiąc",
    oneMonth: "miesiąc",
    upTo4Months: "miesiące",
    moreThan4Months: "miesięcy",
    long: "kilka miesięcy",
  },
};
