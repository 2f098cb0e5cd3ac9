/** What a contract can cover, by the numbers of the backend. */
export const CONTRACTS_TYPES = [
  { label: "Konsultacje", value: "137" },
  { label: "Laboratorium", value: "138" },
  { label: "Diagnostyka", value: "139" },
  { label: "Stomatologia", value: "140" },
  { label: "Wizyty domowe", value: "141" },
  { label: "Rehabilitacja", value: "142" },
  { label: "Opieka w ciąży", value: "143" },
  { label: "Szczepienia", value: "144" },
  { label: "Zabiegi", value: "145" },
];
