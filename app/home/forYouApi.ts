import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { DashboardItemSection, type DashboardItemTaskType, type NewDashboardItem } from "app/home/DashboardItem";

type TaskDto = {
  originalId: number | string;
  title: string;
  imageUrl?: string;
  content?: string;
  secondaryContent?: string;
  type: DashboardItemTaskType;
  priority?: number;
  link?: string;
  buttonTitle?: string;
  buttonLink?: string;
};

const toTask = (dto: TaskDto): NewDashboardItem => ({
  section: DashboardItemSection.TASK,
  type: dto.type,
  originId: dto.originalId,
  title: dto.title,
  image: dto.imageUrl ? { uri: dto.imageUrl } : undefined,
  description: dto.content,
  descriptionSecond: dto.secondaryContent,
  link: dto.link,
  buttonTitle: dto.buttonTitle,
  buttonLink: dto.buttonLink,
  priority: dto.priority ?? 0,
});

export const forYouApi = {
  /** What the centre asks the patient to do. */
  getForYouItems: () => getList(api.mainClient, "/ForYou/Items", toTask),
};
