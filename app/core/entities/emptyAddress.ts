/*
 * Supplies the blank values with which an address form and a postal code's region begin.
 */
import type { NamedPlace, PostalCodeRegion } from "app/core/entities/account";

/**
 * A single object that all the place fields below share, so replace it instead of changing its
 * members.
 */
export const EMPTY_PLACE: NamedPlace = { id: "", name: "" };

export const DEFAULT_POSTAL_CODE_REGION: PostalCodeRegion = {
  cities: [],
  counties: [],
  municipalities: [],
  code: "",
  voivodeship: EMPTY_PLACE,
};

/** The fields of an address form before anything is entered. */
export const EMPTY_ADDRESS = {
  code: "",
  voivodeship: EMPTY_PLACE,
  county: EMPTY_PLACE,
  municipality: EMPTY_PLACE,
  city: EMPTY_PLACE,
  street: EMPTY_PLACE,
  local1: "",
  local2: "",
};
