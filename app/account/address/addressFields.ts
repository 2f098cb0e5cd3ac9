import type { AddressFields } from "app/components/fields/useAddressFields";
import type { NamedPlace, Territory } from "app/core/entities/account";

/** What isn't known of an address may be missing, null or empty. */
const toPlace = (place?: Partial<NamedPlace> | null): NamedPlace => ({ id: place?.id ?? "", name: place?.name ?? "" });

/** An account's address as forms hold it. */
export const toAddressFields = (territory?: Territory): AddressFields => {
  const { code, voivodeship, county, municipality, city, street }: Partial<Territory> = territory ?? {};
  return {
    code: code ?? "",
    voivodeship: toPlace(voivodeship),
    county: toPlace(county),
    municipality: toPlace(municipality),
    city: toPlace(city),
    // Only where there is an address can a street without an id have been typed.
    street: street?.id || !code ? toPlace(street) : (street?.name ?? ""),
    local1: street?.local1 ?? "",
    local2: street?.local2 ?? "",
  };
};

export const toTerritory = ({ street, local1, local2, ...places }: AddressFields): Territory => ({
  ...places,
  street: { ...(typeof street === "string" ? { name: street } : street), local1, local2 },
});
