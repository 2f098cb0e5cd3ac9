import { consentTypes } from "../data/consents.ts";
import { type Town, towns } from "../data/places.ts";
import { integerText, matching, optional, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall } from "../http/route.ts";

const postalCode = matching(/^\d{2}-\d{3}$/, "kod pocztowy 00-000");

const distinct = (places: { id: number; name: string }[]) =>
  places.filter(({ id }, index) => places.findIndex((place) => place.id === id) === index);

const toPlace = ({ id, name }: Town) => ({ id, name });

const placeText = record({ id: integerText, name: text });

export const dictionaryCalls = [
  openCall("GET", "/Dictionary/ConsentTypes", () => ({ results: consentTypes, total: consentTypes.length })),

  openCall("GET", "/Dictionary/PostCodes", ({ query }) => {
    const { postcode, countyId } = query({ postcode: postalCode, countyId: optional(integerText) });
    const sharing = towns.filter(({ codes }) => codes.test(postcode));
    const counties = distinct(sharing.map(({ county }) => county));
    // The address form starts with the first county, so the places have to be that county's.
    const county = countyId ?? counties[0]?.id;
    const inCounty = sharing.filter((town) => town.county.id === county);
    const voivodeship = inCounty[0]?.voivodeship;
    if (!voivodeship) throw new Refusal(404, "Nie ma takiego kodu pocztowego.");
    return {
      code: postcode,
      voivodeship,
      counties,
      municipalities: distinct(inCounty.map(({ municipality }) => municipality)),
      cities: inCounty.map(toPlace),
    };
  }),

  openCall("GET", "/Dictionary/Streets", ({ query }) => {
    const { city } = query({
      code: postalCode,
      voivodeship: placeText,
      county: placeText,
      municipality: placeText,
      city: placeText,
    });
    const town = towns.find(({ id }) => id === city.id);
    if (!town) throw new Refusal(404, "Nie ma takiej miejscowości.");
    return town.streets.map((name, index) => ({ id: town.id * 100 + index, name }));
  }),
];
