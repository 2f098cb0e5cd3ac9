import { BaseStore } from "app/core/BaseStore";
import { LoadedValue } from "app/core/LoadedValue";
import { recommendationProxyApi, type VisitRecommendation } from "app/home/recommendationProxyApi";

export class RecommendationStore extends BaseStore {
  private readonly loaded = new LoadedValue<VisitRecommendation[]>([], recommendationProxyApi.getRecommendation);

  get recommendations() {
    return this.loaded.value;
  }

  get isLoading() {
    return this.loaded.isLoading;
  }

  get state() {
    return this.loaded.state;
  }

  async getRecommendations(isSilent = false) {
    await this.loaded.load(isSilent);
  }
}
