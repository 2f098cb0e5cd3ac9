const bookBloodTest = { screen: "FiltersSearch", params: { serviceId: 5905 }, screenId: 12 };

const members = "/api/v1/Programs/7/Members";

/** The present prevention campaign, with what whoever takes part can do, or whoever may. */
export const heartProgram = (isMember: boolean) => ({
  id: 7,
  name: "Zadbaj o serce",
  description: [
    isMember
      ? "Bierzesz udział w programie."
      : "Zapraszamy osoby od 35. do 65. roku życia, które nie leczą się na serce.",
    "Zaczynamy od badania krwi i pomiaru ciśnienia. Pielęgniarka omówi z Tobą wyniki, a jeśli będzie trzeba, umówi wizytę u lekarza.",
    "Udział jest bezpłatny, nie potrzebujesz skierowania.",
  ].join("\n\n"),
  buttons: isMember
    ? [
        { id: 73, name: "Umów badanie krwi", navigation: bookBloodTest },
        { id: 74, name: "Zrezygnuj z programu", endpointCall: { url: members, method: "DELETE" } },
        { id: 75, name: "Wróć do strony głównej" },
      ]
    : [
        { id: 71, name: "Dołącz i umów badanie krwi", navigation: bookBloodTest, endpointCall: { url: members } },
        { id: 72, name: "Może później" },
      ],
});
