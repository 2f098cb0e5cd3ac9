import type { UserRecord } from "app/core/entities/account";

/** For whom the home screen offers a primary-care declaration: one person by name, or several. */
export const getDeclarationTarget = (user: UserRecord) => {
  const children = (user.linkedAccounts ?? []).filter(({ pozDek }) => !pozDek);
  const missing = user.pozDek ? children : [user, ...children];
  const [person] = missing;
  return missing.length === 1
    ? { isShown: true, id: person.id ?? 0, firstName: person.firstName ?? null }
    : { isShown: missing.length > 0, id: user.id ?? 0, firstName: null };
};
