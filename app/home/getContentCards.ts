import type { AccountOption } from "app/core/entities/account";
import type { Article, ForYou } from "app/core/entities/content";
import { backendNow } from "app/core/helpers/backendTime";
import { formatDate } from "app/core/helpers/dates";
import { getPictureAddress } from "app/core/helpers/getPictureAddress";
import { getRecommendationTimeText } from "app/core/helpers/texts";
import { icons } from "app/core/icons/images";
import { translate } from "app/core/translate";
import {
  DashboardItemSection,
  DashboardItemType,
  DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
  type NewDashboardItem,
} from "app/home/DashboardItem";
import type { VisitRecommendation } from "app/home/recommendationProxyApi";

const toPicture = (attributes: (Article | ForYou)["attributes"]) => {
  const uri = getPictureAddress(attributes);
  return uri ? { uri } : undefined;
};

export const toArticleCard = ({ id, attributes }: Article): NewDashboardItem => ({
  section: DashboardItemSection.ARTICLE,
  type: DashboardItemType.ARTICLE,
  originId: id,
  // All the same, so that the articles keep the order that their editors have given them.
  priority: DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
  title: attributes.title,
  description: formatDate(attributes.updatedAt, "d MMMM"),
  image: toPicture(attributes),
  link: attributes.link ?? undefined,
});

export const toForYouCard = ({ id, attributes }: ForYou): NewDashboardItem => ({
  section: DashboardItemSection.SUGGESTION,
  type: DashboardItemType.FOR_YOU,
  originId: id,
  priority: attributes.priority ?? 0,
  title: attributes.title,
  description: attributes.content ?? undefined,
  descriptionSecond: attributes.secondaryContent ?? undefined,
  image: toPicture(attributes),
  link: attributes.link ?? undefined,
  buttonTitle: attributes.buttonTitle ?? undefined,
  buttonLink: attributes.buttonLink ?? undefined,
});

export const toRecommendationCard = (
  { serviceName, serviceId, userId, lastVisitDate }: VisitRecommendation,
  accounts: AccountOption[],
): NewDashboardItem => {
  const firstName = accounts.find(({ id }) => id === userId)?.firstName;
  const timeSince = getRecommendationTimeText(lastVisitDate, backendNow());
  const lastVisitDay = formatDate(lastVisitDate);
  const lastVisit = [serviceName, translate("recommendation.was"), timeSince, translate("recommendation.ago")];
  return {
    section: DashboardItemSection.SUGGESTION,
    type: DashboardItemType.RECOMMENDATION,
    originId: serviceId,
    userId,
    priority: DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
    title: firstName
      ? `${translate("recommendation.bookFor")} ${firstName}`
      : translate("dashboard.scheduleAppointment"),
    subject: serviceName,
    subtitle: translate("recommendation.yourLastVisit"),
    description: `${lastVisit.join(" ")}. ${translate("recommendation.rememberToCheck")}`,
    bottomText: lastVisitDay && `${translate("recommendation.lastVisitDate")} ${lastVisitDay}`,
    image: icons.suggestionImage,
  };
};
