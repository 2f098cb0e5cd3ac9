import { convertQueryStringToObject, isPortalAddress } from "app/core/helpers/links";

type NextStep = { kind: "search"; params: Record<string, unknown> } | { kind: "end" };

/** Where the survey sends the patient next: to the visit search, back to us, or nowhere yet. */
export const readSurveyAddress = (address: string): NextStep | undefined => {
  const [page] = address.split(/[?#]/);
  if (page.includes("/FiltersSearch")) {
    return { kind: "search", params: convertQueryStringToObject(address, true) };
  }
  return isPortalAddress(address) ? { kind: "end" } : undefined;
};
