import { convertQueryStringToObject, isPortalAddress } from "app/core/helpers/links";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { openTextLink } from "app/platform/openTextLink";

/** Follows a link that editors have set. One to the portal's search opens it here, with what the link has chosen. */
export const openContentLink = (link: string, accountId: number | undefined) => {
  const [page] = link.split("?");
  const isSearch = isPortalAddress(link) && page.includes("FiltersSearch");
  if (!isSearch) {
    openTextLink(link);
    return;
  }
  const params = convertQueryStringToObject(link);
  if (page.includes("FiltersSearchServices")) {
    openBesides("FiltersSearch", { utm_source: true, accountId });
    navigate("FiltersSearchServices", params);
  } else openBesides("FiltersSearch", { ...params, accountId });
};
