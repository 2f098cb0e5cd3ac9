import type { Profile } from "../accounts.ts";
import { readTable } from "../catalogue/readTable.ts";
import { scatter } from "../random.ts";

export type Parameter = {
  name: string;
  value: string;
  unit: string;
  reference: string;
  norm: "High" | "Low" | "None";
  description: string;
};

/**
 * What each test measures, one parameter a line: name; unit; norm, or those of women, men and children; what it
 * tells. A norm without digits is a finding in words.
 */
const TABLES = {
  "Morfologia krwi": `
Leukocyty (WBC) | tys./µl | 4,0–10,0; 4,0–10,0; 4,5–13,5 | Białe krwinki bronią organizm. Ich liczba rośnie przy infekcji i stresie.
Erytrocyty (RBC) | mln/µl | 3,80–5,20; 4,30–5,90; 4,00–5,20 | Czerwone krwinki roznoszą tlen po całym ciele.
Hemoglobina (HGB) | g/dl | 12,0–16,0; 13,5–17,5; 11,5–15,5 | Barwnik czerwonych krwinek. Zbyt niski wynik oznacza niedokrwistość, często z braku żelaza.
Hematokryt (HCT) | % | 37,0–47,0; 40,0–52,0; 35,0–45,0 | Pokazuje, jaką część krwi stanowią czerwone krwinki. Rośnie, gdy pijesz za mało wody.
Średnia objętość krwinki (MCV) | fl | 80–99; 80–99; 77–95 | Małe krwinki bywają skutkiem braku żelaza, duże – braku witaminy B12 lub kwasu foliowego.
Płytki krwi (PLT) | tys./µl | 150–400 | Odpowiadają za krzepnięcie krwi.
Neutrofile | % | 45–70; 45–70; 35–65 | Białe krwinki, które zwalczają głównie bakterie.
Limfocyty | % | 20–45; 20–45; 25–50 | Białe krwinki, które zwalczają głównie wirusy.`,
  Lipidogram: `
Cholesterol całkowity | mg/dl | <190; <190; <170 | Suma wszystkich frakcji cholesterolu.
Cholesterol HDL | mg/dl | >45; >40; >45 | Tak zwany dobry cholesterol. Im go więcej, tym lepiej.
Cholesterol LDL | mg/dl | <115; <115; <110 | Tak zwany zły cholesterol odkłada się w tętnicach. Obniża go dieta i ruch.
Triglicerydy | mg/dl | <150; <150; <100 | Rosną po tłustym jedzeniu, słodyczach i alkoholu.`,
  "Glukoza na czczo": `
Glukoza | mg/dl | 70–99 | Poziom cukru we krwi po nocy bez jedzenia. Wynik od 100 do 125 to stan przedcukrzycowy.`,
  "Badania tarczycy": `
TSH | mIU/l | 0,27–4,20; 0,27–4,20; 0,60–4,84 | Hormon, którym przysadka steruje tarczycą. Wysoki wynik zwykle oznacza niedoczynność.
Wolna tyroksyna (fT4) | ng/dl | 0,93–1,70 | Hormon tarczycy, który decyduje o tempie przemiany materii.
Wolna trijodotyronina (fT3) | pg/ml | 2,00–4,40 | Najsilniej działający hormon tarczycy.`,
  "Badanie ogólne moczu": `
Barwa | | jasnożółta | Zależy od tego, ile pijesz, a czasem od leków i jedzenia.
Ciężar właściwy | g/ml | 1,010–1,025 | Mówi, jak dobrze nerki zagęszczają mocz.
Odczyn pH | | 5,0–7,0 | Zależy głównie od diety.
Białko | | nie wykryto | Większa ilość białka może świadczyć o chorobie nerek.
Glukoza | | nie wykryto | Cukier w moczu pojawia się przy źle leczonej cukrzycy.
Leukocyty | w polu widzenia | <5 | Większa liczba wskazuje na zakażenie dróg moczowych.`,
  "Ferrytyna i żelazo": `
Ferrytyna | ng/ml | 15–150; 30–400; 7–140 | Pokazuje zapas żelaza w organizmie.
Żelazo | µg/dl | 37–145; 59–158; 50–120 | Wynik zmienia się w ciągu dnia, dlatego krew pobiera się rano.`,
  "Witamina D": `
25(OH)D | ng/ml | 30–50 | Wynik poniżej 20 to niedobór. Zimą większość osób potrzebuje dodatkowej witaminy D.`,
  "Próby wątrobowe": `
ALT | U/l | <35; <45; <30 | Enzym z komórek wątroby. Rośnie, gdy są uszkodzone.
AST | U/l | <35; <40; <40 | Enzym z wątroby i mięśni, także po dużym wysiłku.
GGTP | U/l | <40; <60; <25 | Rośnie przy zastoju żółci i po alkoholu.
Bilirubina całkowita | mg/dl | 0,20–1,20 | Barwnik żółci. Wysoki wynik powoduje zażółcenie skóry.`,
  "Kreatynina i eGFR": `
Kreatynina | mg/dl | 0,50–0,90; 0,70–1,20; 0,30–0,70 | Produkt pracy mięśni, który usuwają nerki.
eGFR | ml/min | >90 | Mówi, ile krwi nerki oczyszczają w ciągu minuty.`,
  CRP: `
CRP | mg/l | <5,0 | Rośnie w ciągu kilku godzin od początku stanu zapalnego.`,
};

export type LaboratoryTest = keyof typeof TABLES;

export const laboratoryTests = Object.keys(TABLES) as LaboratoryTest[];

type Patient = Pick<Profile, "id" | "subAccount" | "pesel">;

const isMan = ({ pesel }: Patient) => Number(pesel[9]) % 2 === 1;

const toNumber = (text: string) => Number(text.replace(",", "."));

const toRange = (norm: string) => {
  const [first = 0, second = 0] = norm.replace(/[<>]/, "").split("–").map(toNumber);
  if (norm.startsWith("<")) return { low: 0, high: first, reach: first };
  if (norm.startsWith(">")) return { low: first, high: Number.POSITIVE_INFINITY, reach: first * 0.5 };
  return { low: first, high: second, reach: second - first };
};

/** A person's values stay near each other over the years; some lie a little beyond the norm. */
const measure = (norm: string, personId: number, testId: number, index: number): Pick<Parameter, "value" | "norm"> => {
  if (!/\d/.test(norm)) return { value: norm, norm: "None" };
  const { low, high, reach } = toRange(norm);
  const place = 0.75 * scatter(personId, index) + 0.25 * scatter(testId, index);
  const number = Math.max(low === 0 ? 0 : low * 0.5, low + reach * (1.2 * place - (low === 0 ? 0 : 0.1)));
  const decimals = /,(\d+)/.exec(norm)?.[1]?.length ?? 0;
  const shown = Number(number.toFixed(decimals));
  return {
    value: shown.toFixed(decimals).replace(".", ","),
    norm: shown < low ? "Low" : shown > high ? "High" : "None",
  };
};

export const measureAll = (test: LaboratoryTest, patient: Patient, testId: number): Parameter[] =>
  readTable(TABLES[test]).map(([name = "", unit = "", norms = "", description = ""], index) => {
    const [women = "", men = women, children = women] = norms.split("; ");
    const reference = patient.subAccount ? children : isMan(patient) ? men : women;
    const serial = 10 * laboratoryTests.indexOf(test) + index;
    return { name, unit, reference, description, ...measure(reference, patient.id, testId, serial) };
  });
