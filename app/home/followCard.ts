import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import { openContentLink } from "app/core/navigation/openContentLink";
import { type DashboardItem, DashboardItemTaskType, DashboardItemType } from "app/home/DashboardItem";
import { openTextLink } from "app/platform/openTextLink";
import type { SharedRoot } from "app/RootStore";

type Stores = SharedRoot["stores"];

/** Whether the card leads to a place of its own, beside that of its button. */
export const leadsSomewhere = ({ type, link }: DashboardItem) =>
  type === DashboardItemType.RECOMMENDATION || type === DashboardItemType.ARTICLE || Boolean(link);

/** Where a press on the card itself leads. */
export const followCard = ({ type, link, userId, originId }: DashboardItem, { accountStore }: Stores) => {
  if (type === DashboardItemType.RECOMMENDATION) {
    const account = accountStore.findAccount(userId);
    const search = account && { serviceId: Number(originId), payerId: null };
    navigate("FiltersSearch", { accountId: account?.id, ...search });
  } else if (type === DashboardItemType.ARTICLE) {
    if (link) openContentLink(link, undefined);
    else navigate("HomeNews");
  } else if (link) openTextLink(link);
};

/** Where its button leads. */
export const followButton = (
  { type, originId, buttonLink, userId }: DashboardItem,
  { authStore, modalStore }: Stores,
) => {
  switch (type) {
    case DashboardItemType.DECLARATION:
      if (!authStore.isFull(true)) modalStore.onlyAvailableForFullLevelAccount();
      else navigate("DeclarationNavigator", { screen: "Management", accountId: userId });
      break;
    case DashboardItemType.COORDINATED_CARE:
      navigate("FiltersSearch", {
        accountId: undefined,
        fromAddService: false,
        serviceId: Number(originId),
        checkCoordinatedCareEligibility: true,
        payerId: null,
      });
      break;
    case DashboardItemType.FOR_YOU:
      if (buttonLink) openContentLink(buttonLink, undefined);
      break;
    case DashboardItemTaskType.SURVEY:
      if (buttonLink) navigate("HomeBookingSurvey", { accountId: undefined, source: buttonLink });
      break;
    case DashboardItemTaskType.KELVORO:
      navigate("KelVoroNavigator");
      trackEvent("dashboard_kelvoro_item_press");
      break;
    case DashboardItemTaskType.MY_DOCUMENTS:
      navigate("MyDocumentsNavigator", { screen: "MyDocuments", params: { documentTypeKey: 1 } });
      break;
    case DashboardItemTaskType.CUSTOM_LINK:
      if (buttonLink) openTextLink(buttonLink);
  }
};
