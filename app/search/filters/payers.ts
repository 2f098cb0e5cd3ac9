import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Rights } from "app/core/entities/account";
import type { Contract, FilterBadge, Service } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { sortByProperty } from "app/core/helpers/lists";
import { translate } from "app/core/translate";

/** Of whoever has no other contract. */
const SELF_PAYMENT: Contract = { id: SELF_PAYMENT_ID, name: "Pacjent Prywatny", type: Fund.PRV };

/** Stands for the public fund while the patient has no contract with it. */
const MISSING_NFZ_ID = -1;

const titleOf = ({ type, name }: Contract) => {
  switch (type) {
    case Fund.NFZ:
      return translate("search.nfz");
    case Fund.PRV:
      return translate("search.prv");
    case Fund.PRVPER:
      return translate("search.prvPer");
    case Fund.ABO:
      return name;
    default:
      return undefined;
  }
};

/** Contracts of other types pay for nothing here. */
const toPayers = (contracts: Contract[]) =>
  contracts.flatMap((contract): FilterBadge[] => {
    const title = titleOf(contract);
    return title === undefined
      ? []
      : [{ id: contract.id, title, payerType: contract.type, filterName: Filters.PAYERS }];
  });

/** A guest pays alone, and so does whoever has no contract that pays. Of a patient who isn't known yet nobody can tell. */
const contractsOf = (patient?: Rights | null) => {
  const contracts = patient ? patient.contracts : [];
  return contracts && toPayers(contracts).length === 0 ? [SELF_PAYMENT] : (contracts ?? []);
};

/**
 * Who can pay for the service. Payers that the patient would look for in vain come last and disabled: a press on them
 * explains why. Without a service these are all payers of the patient.
 */
export const payersOf = (patient?: Rights | null, service?: Pick<Service, "funds" | "poz">): FilterBadge[] => {
  const contracts = contractsOf(patient);
  if (!service) return toPayers(contracts);

  const accepts = (fund?: Fund) => fund !== undefined && Boolean(service.funds?.includes(fund));
  const payers = toPayers(contracts).filter(({ payerType }) => accepts(payerType));
  if (!patient) return payers;

  const needsDeclaration = Boolean(service.poz) && !patient.pozDek;
  const offered = payers.map((payer) =>
    needsDeclaration && payer.payerType === Fund.NFZ ? { ...payer, isDisabled: true, isPozRequired: true } : payer,
  );
  if (accepts(Fund.NFZ) && !contracts.some(({ type }) => type === Fund.NFZ)) {
    const [fund] = toPayers([{ id: MISSING_NFZ_ID, type: Fund.NFZ, name: "" }]);
    offered.push({ ...fund, isDisabled: true, isPozRequired: true });
  }
  const individual = contracts.filter(({ type }) => type === Fund.PRVPER && !accepts(type)).slice(0, 1);
  offered.push(...toPayers(individual).map((payer) => ({ ...payer, isDisabled: true })));
  return sortByProperty(offered, "isDisabled");
};
