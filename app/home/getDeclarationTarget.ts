import type { UserRecord } from "app/core/entities/account";

/** For whom the home screen offers a primary-care declaration: one person by name, several, or nobody. */
export const getDeclarationTarget = (user: UserRecord) => {
  const missing = [user, ...(user.linkedAccounts ?? [])].filter(({ pozDek }) => !pozDek);
  if (missing.length === 0) return undefined;
  const [person] = missing.length === 1 ? missing : [{ id: user.id }];
  return { id: person.id ?? 0, firstName: person.firstName };
};
