import { api } from "app/api/api";
import { each, get } from "app/api/calls";

/** A service that an account should book again, judging by its past visits. */
export type VisitRecommendation = { serviceName: string; serviceId: number; userId: number; lastVisitDate: string };

type RecommendationDto = Omit<VisitRecommendation, "userId"> & { userId: string };

const toRecommendation = (dto: RecommendationDto): VisitRecommendation => ({
  ...dto,
  userId: Number.parseInt(dto.userId, 10),
});

export const recommendationProxyApi = {
  getRecommendation: () => get(api.proxyClient, "/booking/v1/recommendations", each(toRecommendation)),
};
