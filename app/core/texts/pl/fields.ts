/** What screen readers say of a form field's own buttons. */
export const fields = {
  showPassword: "Pokaż hasło",
  hidePassword: "Ukryj hasło",
  showPin: "Pokaż PIN",
  hidePin: "Ukryj PIN",
  pin: "PIN",
  clear: "Wyczyść pole",
  done: "Gotowe",
  isRequired: "Pole wymagane",
  tickToGoOn: "Zaznacz to pole, aby przejść dalej",
  chooseAnswer: "Wybierz jedną z odpowiedzi",
  isCorrect: "Wartość poprawna",
  isMet: "{{rule}} – spełnione",
  isNotMet: "{{rule}} – niespełnione",
  /** Between a tab's number and the number of all tabs. */
  outOf: "z",
};
