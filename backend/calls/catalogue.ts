import { contractsOf, limitOf, priceOf } from "../data/catalogue/contracts.ts";
import { categories } from "../data/catalogue/createService.ts";
import { type Facility, facilities, localizations } from "../data/catalogue/facilities.ts";
import { type Personnel, personnel } from "../data/catalogue/personnel.ts";
import { portraitOf } from "../data/catalogue/portraits.ts";
import { type Service, services } from "../data/catalogue/services.ts";
import { isChosen } from "../data/catalogue/subClinics.ts";
import { containsWords } from "../data/containsWords.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { flagText, integerText, listOf, oneOf, optional, text } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { guestCall, patientCall } from "../http/route.ts";
import { fund, resolveChoices } from "./visitSearch.ts";

const choices = {
  funds: optional(listOf(fund)),
  localizationId: optional(listOf(integerText)),
  facilityId: optional(listOf(integerText)),
  personnelId: optional(listOf(integerText)),
  pozOnly: optional(flagText),
  userId: optional(integerText),
};

const nameOf = ({ firstName, lastName }: Personnel) => `${firstName} ${lastName}`;
const placeOf = ({ name, address }: Facility) => `${name} ${address.street} ${address.city}`;

/** What the app is told of a service; the rest is for our own use. */
const toService = ({ speciality, category, ...service }: Service) => service;

const toPersonnel = (doctor: Personnel, isExtended: boolean) => {
  const { id, degree, firstName, lastName, speciality, isActive, facilityIds } = doctor;
  const { dealsWith, education, knownLanguages } = doctor;
  const places = facilities
    .filter((facility) => facilityIds.includes(facility.id))
    .map(({ id, name }) => ({ id, name }));
  return {
    ...{ id, degree, firstName, lastName, speciality, isActive, facilities: places },
    ...(isExtended && { dealsWith, education, knownLanguages, picture: portraitOf(doctor) }),
  };
};

export const catalogueCalls = [
  guestCall("GET", "/Services", ({ query }) => {
    const wanted = query({
      ...paging,
      id: optional(integerText),
      name: optional(text),
      serviceMethods: optional(listOf(text)),
      serviceGroups: optional(listOf(text)),
      isActive: optional(flagText),
    });
    const matches = services.filter(
      ({ id, name, isActive, serviceMethod, serviceGroup }) =>
        (wanted.id ?? id) === id &&
        (wanted.isActive ?? isActive) === isActive &&
        containsWords(name, wanted.name) &&
        isChosen(wanted.serviceMethods, serviceMethod) &&
        isChosen(wanted.serviceGroups, serviceGroup),
    );
    return pageOf(matches.map(toService), wanted);
  }),

  /** Towns where the service can be had. */
  guestCall("GET", "/Localizations", ({ user, query }) => {
    const wanted = query({ ...choices, ...paging, serviceId: integerText, search: optional(text) });
    const { subClinics } = resolveChoices(user, wanted);
    const ids = new Set(subClinics.map(({ facility }) => facility.localizationId));
    const matches = localizations.filter(({ id, name }) => ids.has(id) && containsWords(name, wanted.search));
    return pageOf(matches, wanted);
  }),

  /** All centres, or those where the service can be had. */
  guestCall("GET", "/Facilities", ({ user, query }) => {
    const wanted = query({
      ...choices,
      ...paging,
      serviceId: optional(integerText),
      id: optional(integerText),
      name: optional(text),
      search: optional(text),
      HasPozClinic: optional(flagText),
    });
    const { serviceId } = wanted;
    const offering =
      serviceId === undefined
        ? undefined
        : new Set(resolveChoices(user, { ...wanted, serviceId }).subClinics.map(({ facility }) => facility.id));
    const matches = facilities.filter(
      (facility) =>
        (wanted.id ?? facility.id) === facility.id &&
        (wanted.HasPozClinic ?? facility.hasPozClinic) === facility.hasPozClinic &&
        (offering?.has(facility.id) ?? isChosen(wanted.localizationId, facility.localizationId)) &&
        containsWords(placeOf(facility), wanted.name ?? wanted.search),
    );
    return pageOf(matches, wanted);
  }),

  /** Doctors who offer the service, one doctor by id, or (`top`) those whom the patient has seen most. */
  guestCall("GET", "/Personnel", ({ backend, user, query }) => {
    const wanted = query({
      ...choices,
      ...paging,
      serviceId: optional(integerText),
      id: optional(integerText),
      name: optional(text),
      scope: optional(oneOf("Basic", "Extended")),
      top: optional(flagText),
      role: optional(oneOf("Doctor")),
    });
    const { serviceId, id } = wanted;
    const page = (matches: Personnel[]) => {
      const { results, total } = pageOf(matches, wanted);
      return { results: results.map((doctor) => toPersonnel(doctor, wanted.scope === "Extended")), total };
    };
    if (id !== undefined) return page(personnel.filter((doctor) => doctor.id === id));
    if (wanted.top) {
      const visits = new Map<number, number>();
      for (const booking of backend.data.bookings) {
        const isPast = booking.archivalType === "Realized" && booking.person.id === (wanted.userId ?? user?.profile.id);
        if (isPast) visits.set(booking.personnel.id, (visits.get(booking.personnel.id) ?? 0) + 1);
      }
      const seen = personnel.filter((doctor) => visits.has(doctor.id));
      return page(seen.sort((one, other) => (visits.get(other.id) ?? 0) - (visits.get(one.id) ?? 0)));
    }
    if (serviceId === undefined) throw new Refusal(400, "Nieprawidłowe żądanie, pole serviceId: liczba całkowita");
    const { subClinics } = resolveChoices(user, { ...wanted, serviceId });
    const offering = new Set(subClinics.map(({ doctor }) => doctor));
    return page([...offering].filter((doctor) => containsWords(nameOf(doctor), wanted.name)));
  }),

  guestCall("GET", "/Contracts", ({ user }) => contractsOf(user?.profile)),

  /** One part of what a contract of the user or the children covers, with what is left to pay. */
  patientCall("GET", "/Contracts/Services", ({ user, query }) => {
    const { contractId, categoryId, serviceName } = query({
      contractId: integerText,
      categoryId: oneOf(...Object.values(categories)),
      serviceName: optional(text),
    });
    const contract = profilesOf(user)
      .flatMap(contractsOf)
      .find(({ id }) => id === contractId);
    if (!contract) throw new Refusal(404, "Nie ma takiej umowy");
    const matches = services.filter(
      ({ category, funds, name }) =>
        category === categoryId && funds.includes(contract.type) && containsWords(name, serviceName),
    );
    return {
      results: matches.map((service) => ({
        ...toService(service),
        contractId,
        price: priceOf(service, contract).toFixed(2),
        limitDescription: limitOf(service, contract),
      })),
    };
  }),
];
