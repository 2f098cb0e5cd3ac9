import type { ImageRequireSource, ImageURISource } from "react-native";
import type { ValueOf } from "app/core/enums";

export const DashboardItemSection = {
  ARTICLE: "article",
  SUGGESTION: "suggestion",
  TASK: "task",
} as const;
export type DashboardItemSection = ValueOf<typeof DashboardItemSection>;

export const DashboardItemType = {
  ARTICLE: "article",
  COORDINATED_CARE: "coordinatedCare",
  DECLARATION: "declaration",
  FOR_YOU: "forYou",
  RECOMMENDATION: "recommendation",
} as const;
export type DashboardItemType = ValueOf<typeof DashboardItemType>;

export const DashboardItemTaskType = {
  CUSTOM_LINK: "CustomLink",
  KELVORO: "Kelvoro",
  MY_DOCUMENTS: "MyDocuments",
  SURVEY: "Survey",
} as const;
export type DashboardItemTaskType = ValueOf<typeof DashboardItemTaskType>;

/** Of the cards that bring none. */
export const DEFAULT_SYSTEM_DASHBOARD_PRIORITY = 10;

/** A card of the home screen as its source brings it. */
export type NewDashboardItem = {
  /** Of what it stands for: an entry, a task, a service or an account. */
  originId: number | string;
  section: DashboardItemSection;
  /** Tasks have the backend's own types, of which there may be new ones. */
  type: DashboardItemType | DashboardItemTaskType | (string & {});
  title: string;
  /** Tells cards with the same title apart. */
  subject?: string;
  subtitle?: string;
  /** One of the app's own pictures, or the address of another. */
  image?: ImageRequireSource | ImageURISource;
  /** May hold links, as HTML anchors. The date of an article. */
  description?: string;
  descriptionSecond?: string;
  bottomText?: string;
  /** Where a press on the card leads. */
  link?: string;
  buttonTitle?: string;
  buttonLink?: string;
  /** The highest comes first. */
  priority: number;
  /** The account that it is for. */
  userId?: number;
};

export type DashboardItem = NewDashboardItem & {
  id: string;
  /** Put away by the patient: only the lists of all cards still show it. */
  closed: boolean;
};
