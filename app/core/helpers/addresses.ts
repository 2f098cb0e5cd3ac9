import { IS_TEST_APP } from "app/core/constants";
import type { UserRecord } from "app/core/entities/account";
import type { Address, ShortAddress, VisitFacility } from "app/core/entities/search";
import { translate } from "app/core/translate";

export const localAddressText = (houseNumber: string, flatNumber?: string) =>
  flatNumber ? `${houseNumber}/${flatNumber}` : houseNumber;

export const isFacilityAddressFilled = ({ city, local1, postal, street }: Partial<Address>) =>
  Boolean(city && local1 && postal && street);

export const fullAddressText = ({ name, address }: Pick<VisitFacility, "name" | "address">, addressOnly = false) => {
  const withName = (text: string) => [name, text].filter(Boolean).join(", ");
  if (!isFacilityAddressFilled(address)) return withName(translate("error.noAddress"));
  const { city, street, local1, local2 } = address;
  const streetShort = IS_TEST_APP ? "" : translate("schedule.streetShort");
  const text = `${city} ${streetShort}${street} ${localAddressText(local1, local2)}`;
  return addressOnly ? text : withName(text);
};

/** The town first, by which patients choose. */
export const townAndStreetText = ({ city, street, local1, local2 }: ShortAddress) =>
  [city, [street, localAddressText(local1, local2)].filter(Boolean).join(" ")].filter(Boolean).join(", ");

/** In the order of an envelope. */
export const getFacilityAddress = (address?: Address) => {
  if (!address) return "";
  const { street, local1, local2, postal, city } = address;
  const withSpaces = (...parts: string[]) => parts.filter(Boolean).join(" ");
  return [withSpaces(street, localAddressText(local1, local2)), withSpaces(postal, city)].filter(Boolean).join(", ");
};

/** The street's name may be missing: small places have none. */
export const isUserAddressComplete = (user?: Pick<UserRecord, "territory"> | null) => {
  const { voivodeship, county, municipality, city, street, code } = user?.territory ?? {};
  return Boolean(voivodeship?.name && county?.name && municipality?.name && city?.name && street?.local1 && code);
};
