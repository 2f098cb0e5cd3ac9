export type ConsentType = {
  id: number;
  type: "MASTER" | "CHANNEL";
  label: string;
  prepend_text: string;
  append_text: string;
};

export const consentTypes: ConsentType[] = [
  {
    id: 1,
    type: "MASTER",
    label: "Chcę otrzymywać informacje o badaniach, programach zdrowotnych i ofercie ZEL.",
    prepend_text: "Zgody dobrowolne",
    append_text: "Zgodę możesz wycofać w każdej chwili w ustawieniach konta.",
  },
  {
    id: 2,
    type: "MASTER",
    label: "Zgadzam się na dopasowanie tych informacji do mojego wieku i historii wizyt.",
    prepend_text: "",
    append_text: "",
  },
  { id: 3, type: "CHANNEL", label: "E-mail", prepend_text: "Jak możemy się z Tobą kontaktować?", append_text: "" },
  { id: 4, type: "CHANNEL", label: "SMS", prepend_text: "", append_text: "" },
  { id: 5, type: "CHANNEL", label: "Telefon", prepend_text: "", append_text: "" },
];
