import { queryStringRegex } from "app/core/helpers/patterns";

/** The id that the node puts into the address with which it returns; empty when it has put none. */
export const getRequestId = (address: string) => {
  const pairs = [...address.matchAll(queryStringRegex)].map(([, name, value]) => [name, value]);
  return (Object.fromEntries(pairs).requestId as string | undefined) ?? "";
};
