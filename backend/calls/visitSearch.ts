import type { Account } from "../data/accounts.ts";
import { contractsFor } from "../data/catalogue/contracts.ts";
import { type Fund, findService } from "../data/catalogue/services.ts";
import { findSubClinics, isChosen } from "../data/catalogue/subClinics.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { oneOf } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";

export const fund = oneOf("Nfz", "Prv", "PrvPer", "Abo");

/** What narrows every list of the visit search, and the free slots alike; an empty list means any. */
type Choices = {
  serviceId: number;
  contractIds?: number[];
  funds?: Fund[];
  localizationId?: number[];
  facilityId?: number[];
  personnelId?: number[];
  pozOnly?: boolean;
  userId?: number;
};

/** The service, what may pay for it, and where it can be had under these choices. */
export const resolveChoices = (user: Account | undefined, choices: Choices) => {
  const service = findService(choices.serviceId);
  if (!service) throw new Refusal(400, "Nieprawidłowe żądanie, pole serviceId: nie ma takiej usługi");
  const contracts = contractsFor(service, findPatient(user, choices.userId)).filter(
    ({ id, type }) =>
      isChosen(choices.contractIds, id) &&
      isChosen(choices.funds, type) &&
      (!choices.pozOnly || (service.poz && type === "Nfz")),
  );
  const funds = contracts.map(({ type }) => type);
  return { service, contracts, subClinics: findSubClinics(service, funds, choices) };
};

/** Whom a search is for: the user or one of the children. */
const findPatient = (user: Account | undefined, userId?: number) => {
  if (!user || userId === undefined) return user?.profile;
  const patient = profilesOf(user).find(({ id }) => id === userId);
  if (!patient) throw new Refusal(403, "To konto nie należy do Ciebie");
  return patient;
};
