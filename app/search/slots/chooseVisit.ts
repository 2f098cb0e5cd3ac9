import { trackEvent } from "app/core/analytics";
import { CUSTOM_DATE_FILTER_ID, LAB_SERVICE_ID, SELF_PAYMENT_ID } from "app/core/constants";
import type { OccupationalLaboratoryTest, OccupationalVisitOption } from "app/core/entities/occupational";
import type { FilterBadge, ScheduleSlot } from "app/core/entities/search";
import { Filters, FormatDateType, Fund } from "app/core/enums";
import { formatDate, getPreviousWorkingDay, toDate } from "app/core/helpers/dates";
import { isService } from "app/core/helpers/serviceMethod";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { servicesApi } from "app/search/servicesApi";

type Stores = RootStore["stores"];

/** Goes on to the confirmation, of a new visit or of another date for one that is booked. */
export const handleStandardBooking = (
  { filterStore, modalStore, scheduleStore }: Stores,
  slot: ScheduleSlot,
  isChangeBooking: boolean,
) => {
  if (!isChangeBooking) {
    const [service] = filterStore.selectedFiltersServices;
    if (isService(service) && service.isActive === false) {
      modalStore.openNumberModal("schedule.contactInfoline");
      return;
    }
    scheduleStore.setSelectedService(service);
  }
  scheduleStore.setSelectedSchedule(slot);
  trackEvent("schedule_book_appointment");
  navigate("ScheduleConfirmation", { isChangeBooking });
};

const QUIETLY = { onlyOneFilter: true, dontRefreshSchedule: true };
const selfPayment: FilterBadge = { id: SELF_PAYMENT_ID, title: "", payerType: Fund.PRV };

/** Early in the morning of the last working day before the examination, when its tests can be done at the latest. */
const dayOfTests = (slotStart: string): FilterBadge => {
  const day = formatDate(getPreviousWorkingDay(slotStart), FormatDateType.DATE_WITH_YEAR_MONTH_DAY);
  return {
    id: CUSTOM_DATE_FILTER_ID,
    title: "",
    startDate: toDate(`${day}T02:00:00`).toISOString(),
    customType: true,
    filterName: Filters.DATE,
  };
};

const findLaboratoryService = async ({ filterStore }: Stores) =>
  filterStore.filtersServices.find(({ id }) => id === LAB_SERVICE_ID) ??
  (await servicesApi.getServiceById(LAB_SERVICE_ID)).data;

/** Goes on to the laboratory tests, which have to be done before the examination. */
export const handleOccupationalConsultation = async (stores: Stores, visit: OccupationalVisitOption) => {
  const { filterStore, modalStore, occupationalMedicineStore, slotStore } = stores;
  const service = await findLaboratoryService(stores).catch(() => null);
  if (!service) {
    modalStore.openUnknownErrorModal();
    return;
  }
  occupationalMedicineStore.updateOccupationalMedicineField("occupationalVisit", visit);
  filterStore.clearFilters();
  occupationalMedicineStore.setOccupationalVisitSchedule([]);
  filterStore.chooseService(service);
  filterStore.selectFilter({ id: visit.facility.id }, Filters.FACILITIES, QUIETLY);
  const date = dayOfTests(visit.slotStart);
  filterStore.addCustomDateFilter(date);
  filterStore.selectFilter(date, Filters.DATE, QUIETLY);
  await slotStore.getSchedule({ filtersOverride: { payers: [selfPayment] } });
  navigate("FiltersSchedule", {
    isChangeBooking: false,
    occupationalReferralMode: true,
    occupationalStep: "laboratory",
  });
};

const toLaboratoryTest = (slot: ScheduleSlot): OccupationalLaboratoryTest => {
  const { facility, personnel, slotStart, slotEnd, subClinicId, contracts } = slot;
  const { degree, firstName, id, lastName, speciality } = personnel;
  return {
    facility: { address: { ...facility.address }, id: facility.id, name: facility.name },
    schedules: [
      {
        name: translate("occupationalMedicine.laboratoryTests"),
        personnel: { degree, firstName, id, lastName, speciality },
        serviceId: LAB_SERVICE_ID,
        time: slotStart,
        price: contracts.find((contract) => contract.id === SELF_PAYMENT_ID)?.price,
      },
    ],
    slotStart,
    slotEnd,
    subClinicId,
  };
};

/** Everything is chosen: on to the summary. */
export const handleOccupationalLaboratory = (
  { filterStore, occupationalMedicineStore }: Stores,
  slot: ScheduleSlot,
) => {
  occupationalMedicineStore.updateOccupationalMedicineField("laboratoryTest", toLaboratoryTest(slot));
  filterStore.clearFilters();
  navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" });
};
