import { HOME_DEFAULT_PATH } from "app/core/constants";
import { convertQueryStringToObject, isPortalAddress } from "app/core/helpers/links";
import { navigate, resetRoute } from "app/core/navigation/navigationService";
import { openTextLink } from "app/platform/openTextLink";

/** Follows a link that editors have set. One to the portal's search opens it here, with what the link has chosen. */
export const openContentLink = (link: string, accountId?: number) => {
  const [page] = link.split("?");
  const isSearch = isPortalAddress(link) && page.includes("FiltersSearch");
  if (!isSearch) {
    openTextLink(link);
    return;
  }
  const params = convertQueryStringToObject(link);
  if (page.includes("FiltersSearchServices")) {
    resetRoute(2, [
      { name: HOME_DEFAULT_PATH },
      { name: "FiltersSearch", params: { utm_source: true, accountId } },
      { name: "FiltersSearchServices", params },
    ]);
  } else navigate("FiltersSearch", { ...params, accountId });
};
