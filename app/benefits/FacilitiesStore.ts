import { getFacilities } from "app/api/getFacilities";
import { type FacilityCompanyInfo, facilitiesApiNoAuth } from "app/benefits/facilitiesApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_ALL } from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { compareTexts } from "app/core/helpers/lists";
import { LatestCall } from "app/core/LatestCall";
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
  facilityCompanyInfo: FacilityCompanyInfo | null = null;
  readonly #companyInfoCall = new LatestCall();

  /** Empty for a facility that belongs to no company with several. */
  get facilityCompanyInfoText() {
    const { companyName, numberOfFacilities = 0 } = this.facilityCompanyInfo ?? {};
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

  setFacilityCompanyInfo(info: FacilityCompanyInfo | null) {
    this.facilityCompanyInfo = info;
  }

  /** What is said of the last facility goes at once. */
  async getFacilityCompanyInfo(facilityId: number) {
    this.setFacilityCompanyInfo(null);
    await this.#companyInfoCall.run(
      () => facilitiesApiNoAuth.getFacilityCompanyInfo(facilityId),
      this.setFacilityCompanyInfo,
    );
  }

  reset() {
    super.reset();
    this.#companyInfoCall.reset();
  }
}
