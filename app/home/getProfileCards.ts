import { deployment } from "app/core/config/deployment";
import { COORDINATED_CARE_SERVICE_ID } from "app/core/constants";
import type { AccountOption, UserRecord } from "app/core/entities/account";
import { AccountType } from "app/core/enums";
import { formatNameParts } from "app/core/helpers/personnelName";
import { icons } from "app/core/icons/images";
import { translate } from "app/core/translate";
import {
  DashboardItemSection,
  DashboardItemType,
  DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
  type NewDashboardItem,
} from "app/home/DashboardItem";
import { getDeclarationTarget } from "app/home/getDeclarationTarget";

/** The cards that the app makes itself, for the chosen account where that matters. */
export const getProfileCards = (user: UserRecord, account: AccountOption | null): NewDashboardItem[] => [
  ...(isInCoordinatedCare(user, account) ? [coordinatedCareCard()] : []),
  ...declarationCards(user),
];

const isInCoordinatedCare = (
  { coordinatedCareServiceId, linkedAccounts = [] }: UserRecord,
  account: AccountOption | null,
) => {
  if (account && account.accountType !== AccountType.ALL) return Boolean(account.coordinatedCareServiceId);
  return Boolean(coordinatedCareServiceId) || linkedAccounts.some((child) => child.coordinatedCareServiceId != null);
};

const coordinatedCareCard = () => ({
  section: DashboardItemSection.SUGGESTION,
  type: DashboardItemType.COORDINATED_CARE,
  originId: COORDINATED_CARE_SERVICE_ID,
  priority: 50,
  title: translate("dashboard.coordinatedCare"),
  description: translate("dashboard.qualifiedForCoordinatedCareProgram"),
  image: icons.coordinatedCare,
  link: deployment.coordinatedCarePage,
  buttonTitle: translate("dashboard.scheduleAppointment"),
});

const declarationCards = (user: UserRecord) => {
  const target = getDeclarationTarget(user);
  if (!target) return [];
  return [
    {
      section: DashboardItemSection.SUGGESTION,
      type: DashboardItemType.DECLARATION,
      originId: target.id,
      userId: target.firstName ? target.id : undefined,
      priority: DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
      title: translate("declaration.bookingWithNfz_short"),
      description: target.firstName
        ? // A child's card is read by the parent.
          `${formatNameParts(target.firstName)}${target.id === user.id ? "," : ":"} ${translate("declaration.fillDeclarationNFZ")}`
        : translate("declaration.fillDeclarationNFZFor"),
      descriptionSecond: translate("declaration.fillDeclarationNFZDiscountInfo"),
      image: icons.suggestionImage,
      buttonTitle: translate("declaration.fillDeclarationNFZButton"),
    },
  ];
};
