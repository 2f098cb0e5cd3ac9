import { createRandom } from "../random.ts";
import { facilities } from "./facilities.ts";
import { type Service, services } from "./services.ts";

export type Personnel = {
  id: number;
  degree: string;
  firstName: string;
  lastName: string;
  speciality: string[];
  facilityIds: number[];
  isActive: boolean;
  isExternalDoctor: boolean;
  dealsWith: string;
  education: string;
  knownLanguages: string[];
};

const WOMEN = [
  "Agnieszka",
  "Barbara",
  "Dorota",
  "Ewa",
  "Hanna",
  "Joanna",
  "Katarzyna",
  "Magdalena",
  "Marta",
  "Monika",
  "Olga",
  "Zuzanna",
];
const MEN = [
  "Adam",
  "Andrzej",
  "Grzegorz",
  "Jakub",
  "Krzysztof",
  "Łukasz",
  "Marcin",
  "Michał",
  "Paweł",
  "Rafał",
  "Tomasz",
  "Wojciech",
];
const SURNAMES = [
  "Adamczyk",
  "Baran",
  "Bąk",
  "Chmiel",
  "Cieślak",
  "Duda",
  "Dudek",
  "Gajda",
  "Głowacz",
  "Jaros",
  "Kaczmarek",
  "Kania",
  "Kozak",
  "Krawiec",
  "Kubiak",
  "Kurek",
  "Lis",
  "Maj",
  "Marek",
  "Mazur",
  "Mroczek",
  "Nowicki",
  "Olszewski",
  "Pająk",
  "Pawlak",
  "Pietrzak",
  "Polak",
  "Rogalski",
  "Sikora",
  "Sobczak",
  "Stępień",
  "Szulc",
  "Urban",
  "Walczak",
  "Wilk",
  "Wojtas",
  "Wrona",
  "Zając",
  "Zawada",
  "Żuk",
];

const WITHOUT_MEDICAL_DEGREE = ["Pielęgniarstwo", "Psychologia", "Dietetyka", "Fizjoterapia"];

const specialities = [...new Set(services.map(({ speciality }) => speciality))];

/** Every centre has the everyday specialities; the others are spread over the large towns. */
const staffOf = (facilityIndex: number) =>
  specialities.filter((_, index) => index < 6 || (index * 7 + facilityIndex * 5) % 4 === 0);

const createPersonnel = (): Personnel[] => {
  const random = createRandom(77);
  let id = 3000;
  return facilities.flatMap((facility, facilityIndex) =>
    staffOf(facilityIndex).map((speciality) => {
      id += 1;
      const isWoman = random.below(5) < 3;
      const surname = random.pick(SURNAMES);
      const second = facilities.find((other) => other.localizationId === facility.localizationId && other !== facility);
      return {
        id,
        degree: WITHOUT_MEDICAL_DEGREE.includes(speciality)
          ? "mgr"
          : random.pick(["lek.", "lek.", "lek.", "dr n. med.", "dr hab. n. med."]),
        firstName: random.pick(isWoman ? WOMEN : MEN),
        lastName: isWoman ? surname.replace(/ski$/, "ska").replace(/cki$/, "cka") : surname,
        speciality: [speciality],
        facilityIds: second && random.below(3) === 0 ? [facility.id, second.id] : [facility.id],
        isActive: random.below(20) > 0,
        isExternalDoctor: random.below(25) === 0,
        dealsWith: `Zajmuje się diagnostyką i leczeniem w zakresie: ${speciality.toLocaleLowerCase("pl")}.`,
        education: "Uniwersytet Medyczny",
        knownLanguages: random.below(2) === 0 ? ["polski", "angielski"] : ["polski"],
      };
    }),
  );
};

export const personnel = createPersonnel();

export const offers = ({ speciality }: Personnel, service: Service) => speciality.includes(service.speciality);
