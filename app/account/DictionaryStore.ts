import { dictionaryApiNoAuth, type StreetsQuery } from "app/account/dictionaryApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { ConsentType, NamedPlace, PostalCodeRegion } from "app/core/entities/account";
import { DEFAULT_POSTAL_CODE_REGION } from "app/core/entities/emptyAddress";
import { consoleDev } from "app/core/helpers/consoleDev";
import { toGenerator } from "app/core/helpers/toGenerator";

/** What addresses and consents are chosen from. */
export class DictionaryStore extends BaseStore {
  availableConsents: ConsentType[] = [];
  postalCodeRegion = DEFAULT_POSTAL_CODE_REGION;
  postalCodeStreets: NamedPlace[] = [];

  *getAvailableConsents() {
    try {
      this.availableConsents = yield* toGenerator(dictionaryApiNoAuth.getConsents());
    } catch (error) {
      consoleDev("Get available consents", error);
    }
  }

  /** Nothing at all when there was no answer, `null` when there is no such code. */
  *getRegionByPostalCode(postalCode: string, countyId?: NamedPlace["id"]) {
    try {
      const region = yield* toGenerator(dictionaryApiNoAuth.getRegionByPostalCode(postalCode, countyId));
      this.postalCodeRegion = region;
      return region;
    } catch (error) {
      consoleDev("Get region by postal code", error);
      return (error as Error).cause === "CLIENT_ERROR" ? null : undefined;
    }
  }

  *getStreets(query: StreetsQuery) {
    try {
      this.postalCodeStreets = yield* toGenerator(dictionaryApiNoAuth.getStreets(query));
    } catch (error) {
      consoleDev("Get streets", error);
      this.postalCodeStreets = [];
    }
  }

  setPostalCodeRegion(region: PostalCodeRegion) {
    this.postalCodeRegion = region;
  }

  setStreets(streets: NamedPlace[]) {
    this.postalCodeStreets = streets;
  }
}
