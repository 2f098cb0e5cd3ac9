import type { Rights } from "app/core/entities/account";
import { Fund } from "app/core/enums";

const FUNDS: Fund[] = [Fund.PRVPER, Fund.ABO, Fund.NFZ];

/** Drugs without a visit come with a package or with the public fund. */
export const checkIfUserCanOrder = ({ contracts, pozDek }: Rights) =>
  pozDek === true || contracts?.some(({ type }) => FUNDS.includes(type)) === true;
