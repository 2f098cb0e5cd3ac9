import { api } from "app/api/api";
import { get } from "app/api/calls";

/** A service that an account should book again, judging by its past visits. */
export type VisitRecommendation = { serviceName: string; serviceId: number; userId: number; lastVisitDate: string };

type RecommendationDto = Omit<VisitRecommendation, "userId"> & { userId: string };

export const recommendationProxyApi = {
  getRecommendation: () =>
    get(api.proxyClient, "/booking/v1/recommendations", (body: RecommendationDto[]): VisitRecommendation[] =>
      body.map((dto) => ({ ...dto, userId: Number.parseInt(dto.userId, 10) })),
    ),
};
