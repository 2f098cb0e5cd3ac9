import { towns } from "../places.ts";
import { createRandom } from "../random.ts";

export type Facility = {
  id: number;
  name: string;
  address: {
    street: string;
    local1: string;
    local2: string;
    postal: string;
    city: string;
    /** Not every place has been measured yet. */
    latitude?: number;
    longitude?: number;
  };
  phone: string;
  email: string;
  parkingAvailable: boolean;
  placeId: string;
  hasPozClinic: boolean;
  localizationId: number;
};

/** Town, its centre, how many centres it has and the postal codes they take. */
const SITES: [town: string, latitude: number, longitude: number, count: number, postal: string][] = [
  ["Warszawa", 52.2297, 21.0122, 14, "0{0-4}-"],
  ["Kraków", 50.0614, 19.9366, 7, "3{0-1}-"],
  ["Wrocław", 51.1079, 17.0385, 6, "5{0-4}-"],
  ["Poznań", 52.4064, 16.9252, 5, "6{0-1}-"],
  ["Gdańsk", 54.352, 18.6466, 5, "80-"],
  ["Łódź", 51.7592, 19.456, 4, "9{0-4}-"],
  ["Katowice", 50.2649, 19.0238, 3, "40-"],
  ["Lublin", 51.2465, 22.5684, 3, "20-"],
  ["Szczecin", 53.4285, 14.5528, 3, "7{0-1}-"],
  ["Gdynia", 54.5189, 18.5305, 2, "81-"],
  ["Białystok", 53.1325, 23.1688, 2, "15-"],
  ["Bydgoszcz", 53.1235, 18.0084, 2, "85-"],
  ["Rzeszów", 50.0413, 21.999, 2, "35-"],
  ["Toruń", 53.0138, 18.5984, 1, "87-100"],
  ["Kielce", 50.8661, 20.6286, 1, "25-"],
  ["Olsztyn", 53.7784, 20.4801, 1, "10-"],
  ["Opole", 50.6751, 17.9213, 1, "45-"],
  ["Zielona Góra", 51.9356, 15.5062, 1, "65-"],
  ["Piaseczno", 52.0814, 21.0239, 1, "05-500"],
  ["Łomianki", 52.3341, 20.8862, 1, "05-092"],
  ["Wieliczka", 49.9872, 20.0647, 1, "32-020"],
  ["Wejherowo", 54.6058, 18.2357, 1, "84-200"],
];

const postalCode = (pattern: string, serial: number) => {
  const start = pattern.replace(/\{(\d)-(\d)\}/, (_, first, last) => String(+first + (serial % (+last - +first + 1))));
  return start.padEnd(6, String(101 + serial * 17));
};

const createFacilities = (): Facility[] => {
  const random = createRandom(31);
  return SITES.flatMap(([city, latitude, longitude, count, postal]) => {
    const town = towns.find(({ name }) => name === city);
    return Array.from({ length: count }, (_, index) => {
      const street = town?.streets[(index * 11 + 1) % town.streets.length] ?? "";
      const id = ((town?.id ?? 0) % 10000) + index;
      return {
        id,
        name: count > 1 ? `ZEL ${city}, ${street}` : `ZEL ${city}`,
        address: {
          street,
          local1: String(random.below(140) + 1),
          local2: random.below(4) === 0 ? String(random.below(9) + 1) : "",
          postal: postalCode(postal, index),
          city,
          ...(index % 6 !== 4 && {
            latitude: Number((latitude + (random.below(800) - 400) / 10000).toFixed(5)),
            longitude: Number((longitude + (random.below(1000) - 500) / 10000).toFixed(5)),
          }),
        },
        phone: `22 000 ${String(1000 + id)
          .slice(-4)
          .replace(/(..)/, "$1 ")}`,
        email: `oddzial${id}@zel.example`,
        parkingAvailable: random.below(3) > 0,
        placeId: random.below(5) === 0 ? "" : `zel-${id}`,
        hasPozClinic: random.below(3) > 0 || index === 0,
        localizationId: town?.id ?? 0,
      };
    });
  });
};

export const facilities = createFacilities();

/** Towns with a centre, those with most of them first. */
export const localizations = [...new Set(facilities.map(({ localizationId }) => localizationId))].map((id) => ({
  id,
  name: towns.find((town) => town.id === id)?.name ?? "",
}));
