import { getPagePerson } from "app/platform/page";

type Session = { isInside: boolean; isGuestAccount: boolean; lastUserId: number | null };

const VISITOR = "visitor";

/** Whoever uses the app now, as the browser's history knows them. */
export const getPerson = ({ isInside, isGuestAccount, lastUserId }: Session) => {
  if (!isInside) return VISITOR;
  return isGuestAccount ? "guest" : String(lastUserId);
};

/** Gives who may follow the address at which the browser is: only the person whose page it was, if there was one. */
export const readPageOwner = () => {
  const owner = getPagePerson();
  return (session: Session) => owner === undefined || owner === VISITOR || owner === getPerson(session);
};
