import type { Account, Profile } from "../data/accounts.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { Refusal } from "../http/Refusal.ts";

const REFUSED = "Te dane należą do innej osoby.";

/** The one whom the call is about: the user or one of the children. */
export const findPatient = (user: Account, userId: number): Profile => {
  const patient = profilesOf(user).find(({ id }) => id === userId);
  if (!patient) throw new Refusal(403, REFUSED);
  return patient;
};

/** Whose records are asked for: one person's, or without an id the whole family's. */
export const chooseOwners = (user: Account, userId?: number): number[] =>
  userId === undefined ? profilesOf(user).map(({ id }) => id) : [findPatient(user, userId).id];

/** The same for medical records, which stay closed until the user has proved who they are. */
export const chooseMedicalOwners = (user: Account, userId?: number): number[] => {
  const owners = chooseOwners(user, userId);
  return user.profile.level === "Full" ? owners : [];
};

/** The record with that id, if it belongs to one of these persons. */
export const findRecord = <T extends { id: number; user: { id: number } }>(
  records: T[],
  id: number,
  owners: number[],
): T => {
  const found = records.find((candidate) => candidate.id === id);
  if (!found || !owners.includes(found.user.id)) throw new Refusal(404, "Nie znaleźliśmy tego dokumentu.");
  return found;
};
