import type { Contract, Profile } from "../accounts.ts";
import { categories, type Service } from "./createService.ts";

export const SELF_PAYMENT_ID = 0;

/** Without an account, or any other contract, one can only pay oneself. */
const GUEST_CONTRACTS: Contract[] = [{ id: SELF_PAYMENT_ID, name: "Pacjent Prywatny", type: "Prv" }];

export const contractsOf = (profile?: Profile) => (profile?.contracts.length ? profile.contracts : GUEST_CONTRACTS);

/** The contracts that pay for the service. The public fund pays for primary care only after a declaration. */
export const contractsFor = (service: Service, profile?: Profile) =>
  contractsOf(profile).filter(
    ({ type }) => service.funds.includes(type) && !(type === "Nfz" && service.poz && !profile?.pozDek),
  );

/** What is left for the patient to pay. A subscription covers visits and tests, and a part of procedures. */
export const priceOf = ({ price, serviceMethod }: Service, { type }: Contract) => {
  if (type === "Prv") return price;
  if (type === "PrvPer") return Math.round(price * 0.7);
  return type === "Abo" && serviceMethod === "Procedures" ? Math.round(price * 0.8) : 0;
};

/** How often the contract pays in a year, in words. */
export const limitOf = ({ category, serviceMethod }: Service, { type }: Contract) => {
  if (type === "PrvPer") return "30% zniżki";
  if (type !== "Abo") return "";
  if (category === categories.rehabilitation) return "10 zabiegów w roku ze zniżką 20%";
  if (serviceMethod === "Procedures") return "20% zniżki";
  return category === categories.pregnancy ? "Bez limitu w czasie ciąży" : "";
};
