import type { NamedPlace, PostalCodeRegion } from "app/core/entities/account";

export const EMPTY_PLACE: NamedPlace = { id: "", name: "" };

export const DEFAULT_POSTAL_CODE_REGION: PostalCodeRegion = {
  cities: [],
  counties: [],
  municipalities: [],
  code: "",
  voivodeship: EMPTY_PLACE,
};
