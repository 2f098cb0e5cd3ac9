import { apiNoAuth } from "app/api/apiNoAuth";
import { getList } from "app/api/calls";
import { convertFacilities, type FacilityDto } from "app/api/converters";
import { DATA_LIMIT_ALL } from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { localAddressText } from "app/core/helpers/addresses";

export type FacilityCompanyInfo = { companyName: string; numberOfFacilities: number };

const toPozFacility = (dto: FacilityDto): Facility => {
  const facility = convertFacilities(dto);
  const { city, street, local1, local2 } = facility.address;
  const subtitle = city && street ? `${city}, ${street} ${localAddressText(local1, local2)}` : "";
  return { ...facility, subtitle };
};

/** What is known of facilities without a session. */
export const facilitiesApiNoAuth = {
  /** Those with primary care. */
  getPOZFacilities: () =>
    getList(apiNoAuth.mainClient, "/Facilities", toPozFacility, { HasPozClinic: true, limit: DATA_LIMIT_ALL }),
  getFacilityCompanyInfo: async (facilityId: number): Promise<FacilityCompanyInfo> => {
    const { data } = await apiNoAuth.getData<{ companyName: string; subordinateFacilities?: unknown[] }>(
      `/Facilities/GetCompanySubordinateFacitilyInfoByFacilityId/${facilityId}`,
    );
    return { companyName: data.companyName, numberOfFacilities: data.subordinateFacilities?.length ?? 0 };
  },
};
