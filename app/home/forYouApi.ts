import { api } from "app/api/api";
import { get } from "app/api/calls";
import { DashboardItemSection, type DashboardItemTaskType, type NewDashboardItem } from "app/home/DashboardItem";

type TaskDto = {
  originalId: number | string;
  title: string;
  imageUrl?: string | null;
  content?: string | null;
  secondaryContent?: string | null;
  type: DashboardItemTaskType;
  priority?: number | null;
  link?: string | null;
  buttonTitle?: string | null;
  buttonLink?: string | null;
};

const toTask = (dto: TaskDto): NewDashboardItem => ({
  section: DashboardItemSection.TASK,
  type: dto.type,
  originId: dto.originalId,
  title: dto.title,
  image: dto.imageUrl ? { uri: dto.imageUrl } : undefined,
  description: dto.content ?? undefined,
  descriptionSecond: dto.secondaryContent ?? undefined,
  link: dto.link ?? undefined,
  buttonTitle: dto.buttonTitle ?? undefined,
  buttonLink: dto.buttonLink ?? undefined,
  priority: dto.priority ?? 0,
});

export const forYouApi = {
  /** What the centre asks the patient to do. */
  getForYouItems: () =>
    get(api.mainClient, "/ForYou/Items", ({ results }: { results: TaskDto[] }) => results.map(toTask)),
};
