import type { Subject } from "../../papers/drawPicture.ts";
import { readTable } from "../catalogue/readTable.ts";
import { findService } from "../catalogue/services.ts";

export type Examination = {
  serviceId: number;
  name: string;
  category: "USG_RTG" | "OTHER";
  /** What the pictures show that come with the description, one entry a picture. */
  pictures: Subject[];
  description: string;
  conclusion: string;
};

/** Service, kind, pictures, what the doctor saw and what it means. */
const TABLE = `
941 | USG_RTG | ultrasound ultrasound ultrasound | Wątroba niepowiększona, o jednorodnej budowie. Pęcherzyk żółciowy bez złogów, drogi żółciowe nieposzerzone. Trzustka i śledziona prawidłowe. Nerki prawidłowej wielkości, bez zastoju moczu. | Badanie bez odchyleń od normy.
937 | USG_RTG | ultrasound ultrasound | Płat prawy 48 × 15 × 14 mm, lewy 46 × 14 × 13 mm. W płacie lewym torbielka 4 mm. Węzły chłonne szyi niepowiększone. | Drobna zmiana łagodna, kontrola za rok.
935 | USG_RTG | ultrasound ultrasound | Piersi o mieszanej budowie. Nie widać zmian ogniskowych. Węzły pachowe prawidłowe. BIRADS 1. | Badanie prawidłowe, kontrola za rok.
1030 | USG_RTG | chest | Płuca bez zmian ogniskowych i zagęszczeń. Sylwetka serca niepowiększona. Kąty przeponowo-żebrowe wolne. | Zdjęcie prawidłowe.
1034 | USG_RTG | knee knee | Szpara stawowa prawidłowej szerokości. Nie widać złamania ani zwapnień. | Zdjęcie prawidłowe.
1150 | USG_RTG | ultrasound ultrasound | Nerki położone prawidłowo, bez złogów i zastoju. Pęcherz moczowy o gładkich ścianach. | Badanie bez odchyleń od normy.
1147 | USG_RTG | ultrasound ultrasound | Narządy jamy brzusznej prawidłowe dla wieku. Kilka odczynowych węzłów krezki do 7 mm. | Obraz po niedawnej infekcji, bez potrzeby leczenia.
1040 | OTHER | ecg | Rytm zatokowy miarowy 68/min, oś pośrednia. Odstępy PQ i QT w normie. | Zapis prawidłowy.
1044 | OTHER | | FEV1 98% wartości należnej, FVC 101%, wskaźnik FEV1/FVC 82%. | Sprawność płuc prawidłowa.
1048 | OTHER | | Materiał odpowiedni do oceny. Nie stwierdzono komórek podejrzanych (NILM). | Wynik prawidłowy, następne badanie za 3 lata.
1210 | OTHER | | Próg słyszenia w obu uszach do 20 dB w całym zakresie częstotliwości. | Słuch prawidłowy.
`;

export const examinations: Examination[] = readTable(TABLE).map(
  ([serviceId, category, pictures = "", description = "", conclusion = ""]) => ({
    serviceId: Number(serviceId),
    name: findService(Number(serviceId))?.name ?? "",
    category: category as Examination["category"],
    pictures: pictures.split(" ").filter(Boolean) as Subject[],
    description,
    conclusion,
  }),
);
