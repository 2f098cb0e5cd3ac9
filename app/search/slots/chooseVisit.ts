import { trackEvent } from "app/core/analytics";
import { LAB_SERVICE_ID, SELF_PAYMENT_ID } from "app/core/constants";
import type { OccupationalLaboratoryTest, OccupationalVisitOption } from "app/core/entities/occupational";
import type { Facility, FilterBadge, FilterLists, ScheduleSlot, Service } from "app/core/entities/search";
import { Filters, FormatDateType, Fund, ServiceMethodsValue, TestGroupValue } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { formatDate, getPreviousWorkingDay, toDate } from "app/core/helpers/dates";
import { isService } from "app/core/helpers/serviceMethod";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { CUSTOM_DATE_FILTER_ID } from "app/search/filters/daysAndHours";

type Stores = RootStore["stores"];

/** Goes on to the confirmation, of a new visit or of another date for one that is booked. */
export const handleStandardBooking = ({ filterStore, modalStore, slotStore }: Stores, slot: ScheduleSlot) => {
  const [chosen] = filterStore.selectedOf(Filters.SERVICES);
  const booking = slotStore.moved;
  const service = booking?.service ?? chosen;
  if (!booking && isService(chosen) && chosen.isActive === false) {
    modalStore.openNumberModal("schedule.contactInfoline");
    return;
  }
  trackEvent("schedule_book_appointment");
  const payers = filterStore.payersOf(slot);
  const accountId = filterStore.patientId ?? filterStore.patient?.id;
  navigate("ScheduleConfirmation", { accountId, slot, service, payers, booking });
};

const selfPayment: FilterBadge = { id: SELF_PAYMENT_ID, title: "", payerType: Fund.PRV };

export const LABORATORY: Service = {
  id: LAB_SERVICE_ID,
  title: "",
  name: "",
  serviceMethod: ServiceMethodsValue.Tests,
  serviceGroup: TestGroupValue.OtherTests,
};

/** The last day on which the tests can be done, from early in the morning. */
const lastDayFor = (slotStart: string) => {
  const day = formatDate(getPreviousWorkingDay(slotStart), FormatDateType.DATE_WITH_YEAR_MONTH_DAY);
  return toDate(`${day}T02:00:00`).toISOString();
};

/**
 * What tests are looked for with before an examination: at the same facility on the last working day, or on any day
 * until then. It takes the place of all that is chosen, which stays for the way back to the other examinations.
 */
export const testsBefore = ({ slotStart, facility }: OccupationalVisitOption, isAnyDay = false): FilterLists => {
  const endDate = lastDayFor(slotStart);
  const startDate = isAnyDay ? backendNow().toISOString() : endDate;
  return {
    services: [LABORATORY],
    payers: [selfPayment],
    location: [],
    facilities: [{ ...facility, title: facility.name } as Facility],
    personnel: [],
    date: [{ id: CUSTOM_DATE_FILTER_ID, title: "", startDate, endDate }],
    time: [],
  };
};

/** Goes on to the laboratory tests, which have to be done before the examination. */
export const handleOccupationalConsultation = (
  { examinationStore, slotStore }: Stores,
  visit: OccupationalVisitOption,
) => {
  examinationStore.updateOccupationalMedicineField("occupationalVisit", visit);
  slotStore.getSchedule({ filtersOverride: testsBefore(visit) });
  navigate("FiltersSchedule", { occupationalReferralMode: true, occupationalStep: "laboratory" });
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
export const handleOccupationalLaboratory = ({ examinationStore }: Stores, slot: ScheduleSlot) => {
  examinationStore.updateOccupationalMedicineField("laboratoryTest", toLaboratoryTest(slot));
  navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" });
};
