import { type FacilityCompanyInfo, facilitiesApiNoAuth } from "app/benefits/facilitiesApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { Facility } from "app/core/entities/search";
import { LatestCall } from "app/core/LatestCall";
import { LoadedValue } from "app/core/LoadedValue";
import { translate } from "app/core/translate";

/** The facilities of the group, whoever looks for them. */
export class FacilitiesStore extends BaseStore {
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
      companyName,
      translate("declaration.facilityIsPartOfTheCompany_2"),
      numberOfFacilities,
      translate("declaration.facilityIsPartOfTheCompany_3"),
    ].join(" ");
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
