import { createRandom, type Random, scatter } from "../random.ts";
import { type Facility, facilities } from "./facilities.ts";
import { mensNames, ofWoman, surnames, womensNames } from "./names.ts";
import type { Service } from "./services.ts";
import { specialities } from "./specialities.ts";

export type Personnel = {
  id: number;
  degree: string;
  firstName: string;
  lastName: string;
  speciality: string[];
  role: "Doctor" | "Nurse" | "Midwife";
  facilityIds: number[];
  isActive: boolean;
  /** On duty for urgent cases, every day until midnight. */
  isExternalDoctor: boolean;
  dealsWith: string;
  education: string;
  knownLanguages: string[];
  isWoman: boolean;
};

type Speciality = (typeof specialities)[number];

/** What declarations and the public fund's primary care are about. */
export const PRIMARY_CARE = ["Medycyna rodzinna", "Pediatria", "Pielęgniarstwo", "Położnictwo"];

const INTERNIST = "Choroby wewnętrzne";
const PEDIATRICIAN = "Pediatria";

/** Many who treat these organs are specialists in internal medicine first. */
const INTERNISTS_TOO = ["Kardiologia", "Endokrynologia", "Diabetologia", "Gastroenterologia", "Choroby płuc"];

const ROLES: Record<string, Personnel["role"]> = { Pielęgniarstwo: "Nurse", Położnictwo: "Midwife" };

const DEGREES: Record<string, string[]> = {
  Pielęgniarstwo: ["mgr piel.", "piel."],
  Położnictwo: ["mgr poł.", "poł."],
  Psychologia: ["mgr", "dr"],
  "Psychologia dziecięca": ["mgr", "dr"],
  Dietetyka: ["mgr"],
  Fizjoterapia: ["mgr", "dr"],
  Logopedia: ["mgr"],
  Podologia: ["mgr"],
  "Diagnostyka obrazowa": ["mgr"],
  Stomatologia: ["lek. dent.", "lek. dent.", "dr n. med."],
  Ortodoncja: ["lek. dent.", "dr n. med."],
};
const DOCTORS_DEGREES = [
  "lek.",
  "lek.",
  "lek.",
  "lek.",
  "dr n. med.",
  "dr n. med.",
  "dr hab. n. med.",
  "prof. dr hab. n. med.",
];

const UNIVERSITIES = [
  "Warszawski Uniwersytet Medyczny",
  "Uniwersytet Jagielloński",
  "Gdański Uniwersytet Medyczny",
  "Uniwersytet Medyczny w Łodzi",
  "Uniwersytet Medyczny w Lublinie",
  "Uniwersytet Medyczny w Białymstoku",
  "Uniwersytet Medyczny w Poznaniu",
  "Uniwersytet Medyczny we Wrocławiu",
  "Śląski Uniwersytet Medyczny",
];

const LANGUAGES = ["angielski", "angielski", "angielski", "ukraiński", "niemiecki", "rosyjski", "francuski", "migowy"];

/** How many of a speciality a centre has: the first one of a town has most, the first of all has everything. */
const headcount = (speciality: Speciality, facility: Facility, isFirstInTown: boolean) => {
  const { spread } = speciality;
  const luck = scatter(facility.id, specialities.indexOf(speciality));
  if (facility === facilities[0]) return spread === 3 ? 4 : 2;
  if (spread === 3) return isFirstInTown ? 2 : 1;
  if (spread === 2) return Number(isFirstInTown || luck < 0.4);
  return Number(luck < (spread === 1 ? 0.2 : 0.05) * (isFirstInTown ? 2 : 1));
};

const some = <T>(random: Random, list: T[], count: number): T[] => {
  const rest = [...list];
  return Array.from({ length: Math.min(count, list.length) }, () => rest.splice(random.below(rest.length), 1)).flat();
};

const capitalise = (text: string) => text.charAt(0).toLocaleUpperCase("pl") + text.slice(1);

const createPersonnel = (): Personnel[] => {
  const random = createRandom(77);
  const known = new Set<string>();
  const nextName = (isWoman: boolean): { firstName: string; lastName: string } => {
    const firstName = random.pick(isWoman ? womensNames : mensNames);
    const surname = random.pick(surnames);
    const lastName = isWoman ? ofWoman(surname) : surname;
    if (known.has(firstName + lastName)) return nextName(isWoman);
    known.add(firstName + lastName);
    return { firstName, lastName };
  };
  let id = 3000;

  const hire = (facility: Facility, { name, treats }: Speciality, isExternalDoctor = false): Personnel => {
    id += 1;
    const isWoman = random.below(5) < 3;
    const graduation = 1985 + random.below(30);
    const second = facilities.find((other) => other.localizationId === facility.localizationId && other !== facility);
    const isInternistToo = INTERNISTS_TOO.includes(name) && random.below(3) === 0;
    return {
      id,
      degree: random.pick(DEGREES[name] ?? DOCTORS_DEGREES),
      ...nextName(isWoman),
      speciality: isInternistToo ? [name, INTERNIST] : [name],
      role: ROLES[name] ?? "Doctor",
      facilityIds: second && !isExternalDoctor && random.below(3) === 0 ? [facility.id, second.id] : [facility.id],
      isActive: isExternalDoctor || random.below(25) > 0,
      isExternalDoctor,
      dealsWith: capitalise(some(random, treats, 3 + random.below(2)).join(", ")),
      education: `${random.pick(UNIVERSITIES)}, dyplom w ${graduation} r. Specjalizacja od ${graduation + 7} r.`,
      knownLanguages: ["polski", ...new Set(some(random, LANGUAGES, random.below(3)))],
      isWoman,
    };
  };

  return facilities.flatMap((facility, index) => {
    const isFirstInTown = facilities[index - 1]?.localizationId !== facility.localizationId;
    const staff = specialities.flatMap((speciality) =>
      Array.from({ length: headcount(speciality, facility, isFirstInTown) }, () => hire(facility, speciality)),
    );
    const onDuty = specialities
      .filter(({ name }) => isFirstInTown && (name === INTERNIST || name === PEDIATRICIAN))
      .map((speciality) => hire(facility, speciality, true));
    return [...staff, ...onDuty];
  });
};

/** Every centre with primary care has all of it: whom it lacks comes over from another one in town. */
const fillPrimaryCare = (staff: Personnel[]) => {
  for (const { id, localizationId } of facilities.filter(({ hasPozClinic }) => hasPozClinic)) {
    const inTown = new Set(
      facilities.filter((other) => other.localizationId === localizationId).map((other) => other.id),
    );
    for (const speciality of PRIMARY_CARE) {
      const able = staff
        .filter((person) => person.speciality.includes(speciality) && person.isActive && !person.isExternalDoctor)
        .filter(({ facilityIds }) => facilityIds.some((facilityId) => inTown.has(facilityId)))
        .sort((one, other) => one.facilityIds.length - other.facilityIds.length);
      if (!able.some(({ facilityIds }) => facilityIds.includes(id))) able[0]?.facilityIds.push(id);
    }
  }
  return staff;
};

export const personnel = fillPrimaryCare(createPersonnel());

export const titledName = ({ degree, firstName, lastName }: Pick<Personnel, "degree" | "firstName" | "lastName">) =>
  `${degree} ${lastName} ${firstName}`;

/** Everybody of the speciality sees patients; the rest not everybody does, but in the largest centre all is done. */
export const offers = ({ id, speciality, isExternalDoctor, facilityIds }: Personnel, service: Service) => {
  if (!speciality.includes(service.speciality)) return false;
  if (service.serviceGroup === "Stationary" || service.serviceGroup === "Call") return true;
  return !isExternalDoctor && (facilityIds[0] === facilities[0]?.id || scatter(id, service.id) < 0.7);
};
