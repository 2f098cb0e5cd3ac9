import { readTable } from "../catalogue/readTable.ts";

export type Drug = {
  id: number;
  name: string;
  form: string;
  pack: string;
  dose: string;
  /** In words, with the schedule of morning, noon and evening behind it. */
  dosage: string;
  payment?: "100%" | "30%" | "R" | "B";
  /** Taken all the time, so that a doctor may repeat it without seeing the patient. */
  isRepeated: boolean;
  /** Whose doctors prescribe it. */
  speciality: string;
};

const TABLE = `
51010 | Lewotyroksyna 50 | tabletki | 50 tabl. | 50 µg | po 1 tabl. S. 1-0-0 | R | stale | Endokrynologia
51020 | Ramipryl 5 | tabletki | 28 tabl. | 5 mg | po 1 tabl. S. 1-0-0 | 30% | stale | Kardiologia
51030 | Bisoprolol 2,5 | tabletki powlekane | 30 tabl. | 2,5 mg | po 1 tabl. S. 1-0-1 | 30% | stale | Kardiologia
51040 | Atorwastatyna 20 | tabletki powlekane | 30 tabl. | 20 mg | po 1 tabl. S. 0-0-1 | 30% | stale | Choroby wewnętrzne
51050 | Omeprazol 20 | kapsułki | 28 kaps. | 20 mg | po 1 kaps. na czczo S. 1-0-0 | 100% | stale | Choroby wewnętrzne
51060 | Cetyryzyna 10 | tabletki | 30 tabl. | 10 mg | po 1 tabl. S. 0-0-1 | 30% | stale | Alergologia
51070 | Mometazon do nosa | aerozol | 140 dawek | 50 µg/dawkę | po 2 dawki do każdego nozdrza S. 1-0-0 | 30% | stale | Alergologia
51080 | Cholekalcyferol 2000 | kapsułki | 60 kaps. | 2000 j.m. | po 1 kaps. S. 0-1-0 | 100% | stale | Medycyna rodzinna
51090 | Amoksycylina 1000 | tabletki powlekane | 14 tabl. | 1 g | po 1 tabl. co 12 godzin przez 7 dni | R | | Medycyna rodzinna
51100 | Ibuprofen 400 | tabletki | 20 tabl. | 400 mg | po 1 tabl. w razie bólu, najwyżej 3 dziennie | 100% | | Choroby wewnętrzne
51110 | Amoksycylina zawiesina | proszek do sporządzania zawiesiny | 100 ml | 500 mg/5 ml | po 5 ml S. 1-0-1 | R | | Pediatria
51120 | Cetyryzyna syrop | syrop | 100 ml | 1 mg/ml | po 5 ml S. 0-0-1 | 100% | stale | Pediatria
51130 | Salbutamol wziewny | aerozol do inhalacji | 200 dawek | 100 µg/dawkę | 1 dawka w razie duszności | B | stale | Pediatria
51140 | Mometazon krem | krem | 30 g | 1 mg/g | cienko na zmienioną skórę S. 0-0-1 | 100% | stale | Dermatologia
51150 | Adapalen żel | żel | 30 g | 1 mg/g | cienko na oczyszczoną skórę S. 0-0-1 | | | Dermatologia
51160 | Hialuronian krople do oczu | krople do oczu | 10 ml | 1,5 mg/ml | po 1 kropli do każdego oka S. 1-1-1 | 100% | stale | Okulistyka
51170 | Ksylometazolina | aerozol do nosa | 10 ml | 1 mg/ml | po 1 dawce najwyżej 5 dni S. 1-1-1 | 100% | | Otolaryngologia
51180 | Drospirenon z etynyloestradiolem | tabletki powlekane | 28 tabl. | 3 mg + 0,02 mg | po 1 tabl. S. 0-0-1 | 100% | stale | Ginekologia i położnictwo
`;

export const drugs: Drug[] = readTable(TABLE).map(
  ([id, name = "", form = "", pack = "", dose = "", dosage = "", payment, use, speciality = ""]) => ({
    id: Number(id),
    name,
    form,
    pack,
    dose,
    dosage,
    ...(payment && { payment: payment as Drug["payment"] }),
    isRepeated: use === "stale",
    speciality,
  }),
);

export const findDrug = (id: number) => drugs.find((drug) => drug.id === id);
