import type { Account, Profile } from "./accounts.ts";
import type { Data } from "./createData.ts";

export const sameText = (one: string, other: string) =>
  one.trim().toLocaleLowerCase("pl") === other.trim().toLocaleLowerCase("pl");

export const findByEmail = ({ accounts }: Data, email: string) =>
  accounts.find(({ profile }) => sameText(profile.email, email));

export const findByPhone = ({ accounts }: Data, phone: string) =>
  accounts.find(({ profile }) => profile.phone === phone);

/** Also finds the account of a child's parent. */
export const findByPesel = ({ accounts }: Data, pesel: string) =>
  accounts.find((account) => profilesOf(account).some((profile) => profile.pesel === pesel));

export const findById = ({ accounts }: Data, id: number) => accounts.find(({ profile }) => profile.id === id);

export const profilesOf = ({ profile, children }: Account): Profile[] => [profile, ...children];

/** The account of a patient, who may be a child. */
export const findByPerson = ({ accounts }: Data, id: number) =>
  accounts.find((account) => profilesOf(account).some((profile) => profile.id === id));
