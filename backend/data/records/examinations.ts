import { readTable } from "../catalogue/readTable.ts";

export type Picture = "ultrasound" | "xray" | "ecg";

export type Examination = {
  name: string;
  category: "USG_RTG" | "OTHER";
  serviceId: number;
  /** How many pictures come with the description, and of what kind. */
  pictures: number;
  picture?: Picture;
  description: string;
  conclusion: string;
};

/** Service, kind, pictures, what the doctor saw and what it means. */
const TABLE = `
941 | USG jamy brzusznej | USG_RTG | ultrasound 3 | Wątroba niepowiększona, o jednorodnej budowie. Pęcherzyk żółciowy bez złogów, drogi żółciowe nieposzerzone. Trzustka i śledziona prawidłowe. Nerki prawidłowej wielkości, bez zastoju moczu. | Badanie bez odchyleń od normy.
937 | USG tarczycy | USG_RTG | ultrasound 2 | Płat prawy 48 × 15 × 14 mm, lewy 46 × 14 × 13 mm. W płacie lewym torbielka 4 mm. Węzły chłonne szyi niepowiększone. | Drobna zmiana łagodna, kontrola za rok.
935 | USG piersi | USG_RTG | ultrasound 2 | Piersi o mieszanej budowie. Nie widać zmian ogniskowych. Węzły pachowe prawidłowe. BIRADS 1. | Badanie prawidłowe, kontrola za rok.
1030 | RTG klatki piersiowej | USG_RTG | xray 1 | Płuca bez zmian ogniskowych i zagęszczeń. Sylwetka serca niepowiększona. Kąty przeponowo-żebrowe wolne. | Zdjęcie prawidłowe.
1034 | RTG stawu kolanowego | USG_RTG | xray 2 | Szpara stawowa prawidłowej szerokości. Nie widać złamania ani zwapnień. | Zdjęcie prawidłowe.
1150 | USG układu moczowego | USG_RTG | ultrasound 2 | Nerki położone prawidłowo, bez złogów i zastoju. Pęcherz moczowy o gładkich ścianach. | Badanie bez odchyleń od normy.
1147 | USG jamy brzusznej dziecka | USG_RTG | ultrasound 2 | Narządy jamy brzusznej prawidłowe dla wieku. Kilka odczynowych węzłów krezki do 7 mm. | Obraz po niedawnej infekcji, bez potrzeby leczenia.
1040 | EKG | OTHER | ecg 1 | Rytm zatokowy miarowy 68/min, oś pośrednia. Odstępy PQ i QT w normie. | Zapis prawidłowy.
1044 | Spirometria | OTHER | - 0 | FEV1 98% wartości należnej, FVC 101%, wskaźnik FEV1/FVC 82%. | Sprawność płuc prawidłowa.
1048 | Cytologia | OTHER | - 0 | Materiał odpowiedni do oceny. Nie stwierdzono komórek podejrzanych (NILM). | Wynik prawidłowy, następne badanie za 3 lata.
1210 | Audiometria | OTHER | - 0 | Próg słyszenia w obu uszach do 20 dB w całym zakresie częstotliwości. | Słuch prawidłowy.
`;

export const examinations: Examination[] = readTable(TABLE).map(
  ([serviceId, name = "", category, pictures = "", description = "", conclusion = ""]) => {
    const [picture, count] = pictures.split(" ");
    return {
      name,
      category: category as Examination["category"],
      serviceId: Number(serviceId),
      pictures: Number(count),
      ...(picture !== "-" && { picture: picture as Picture }),
      description,
      conclusion,
    };
  },
);
