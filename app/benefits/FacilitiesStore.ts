import { getFacilities } from "app/api/getFacilities";
import { facilitiesApiNoAuth } from "app/benefits/facilitiesApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_ALL } from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { compareTexts } from "app/core/helpers/lists";
import { LoadedValue } from "app/core/LoadedValue";
import { PagedList } from "app/core/PagedList";
import { translate } from "app/core/translate";

const getAllByCity = async () => {
  const { data } = await getFacilities();
  return { data: data.sort((one, other) => compareTexts(one.address.city, other.address.city)) };
};

/** The facilities of the group, whoever looks for them. */
export class FacilitiesStore extends BaseStore {
  readonly allFacilities = new LoadedValue<Facility[]>([], getAllByCity);
  /** Those that a patient looks for on the map of all. */
  readonly searchedFacilities = new PagedList<Facility, string>({
    keepsLastAnswer: true,
    pageSize: DATA_LIMIT_ALL,
    fetchPage: (search) => getFacilities({ search }),
  });
  /** Those with primary care, for the declaration. */
  readonly POZFacilities = new LoadedValue<Facility[]>([], facilitiesApiNoAuth.getPOZFacilities);

  /** What belonging to its company means for a patient of the facility. Empty where the company has no other. */
  async getFacilityCompanyInfo(facilityId: number) {
    const { companyName, numberOfFacilities = 0 } = await facilitiesApiNoAuth.getFacilityCompanyInfo(facilityId);
    if (!companyName || numberOfFacilities <= 1) return "";
    return [
      translate("declaration.facilityIsPartOfTheCompany_1"),
      `${companyName},`,
      translate("declaration.facilityIsPartOfTheCompany_2"),
      numberOfFacilities,
      translate("declaration.facilityIsPartOfTheCompany_3"),
    ].join(" ");
  }

  /** Without a text the last hints stay. */
  async getFacilitiesBySearch(search: string) {
    if (search) await this.searchedFacilities.load(search);
  }
}
