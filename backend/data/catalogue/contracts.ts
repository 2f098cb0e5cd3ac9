import type { Contract, Profile } from "../accounts.ts";
import type { Service } from "./services.ts";

/** Without an account one can only pay oneself. */
const GUEST_CONTRACTS: Contract[] = [{ id: 0, name: "Pacjent Prywatny", type: "Prv" }];

export const contractsOf = (profile?: Profile) => profile?.contracts ?? GUEST_CONTRACTS;

/** The contracts that pay for the service. The public fund pays for primary care only after a declaration. */
export const contractsFor = (service: Service, profile?: Profile) =>
  contractsOf(profile).filter(
    ({ type }) => service.funds.includes(type) && !(type === "Nfz" && service.poz && !profile?.pozDek),
  );

export const priceOf = (service: Service, { type }: Contract) => {
  if (type === "Prv") return service.price;
  return type === "PrvPer" ? Math.round(service.price * 0.7) : 0;
};
