import { dictionaryApiNoAuth, type StreetsQuery } from "app/account/dictionaryApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { ConsentType, NamedPlace } from "app/core/entities/account";
import { consoleDev } from "app/core/helpers/consoleDev";

/** What addresses and consents are chosen from. */
export class DictionaryStore extends BaseStore {
  availableConsents: ConsentType[] = [];

  async getAvailableConsents() {
    try {
      this.setAvailableConsents(await dictionaryApiNoAuth.getConsents());
    } catch (error) {
      consoleDev("Get available consents", error);
    }
  }

  /** Nothing at all when there was no answer, `null` when there is no such code. */
  async findRegion(postalCode: string, countyId?: NamedPlace["id"]) {
    try {
      return await dictionaryApiNoAuth.getRegionByPostalCode(postalCode, countyId);
    } catch (error) {
      consoleDev("Get region by postal code", error);
      return (error as Error).cause === "CLIENT_ERROR" ? null : undefined;
    }
  }

  /** None after a failure, too. */
  async findStreets(query: StreetsQuery) {
    try {
      return await dictionaryApiNoAuth.getStreets(query);
    } catch (error) {
      consoleDev("Get streets", error);
      return [];
    }
  }

  setAvailableConsents(consents: ConsentType[]) {
    this.availableConsents = consents;
  }
}
