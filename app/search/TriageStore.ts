import { BegunStore } from "app/core/BegunStore";
import { LatestCall } from "app/core/LatestCall";
import { type TriageNode, triageApi } from "app/search/triageApi";

/** The questions that lead to the right service. */
export class TriageStore extends BegunStore {
  /** The answers given so far. */
  breadcrumbs: TriageNode[] = [];
  /** What can be answered to the first question. */
  originalTriageData: TriageNode[] = [];
  isReady = false;
  private readonly tree = new LatestCall();

  get isLoading() {
    return this.tree.isLoading;
  }

  /** What can be answered to the present question. */
  get triageData(): TriageNode[] {
    const last = this.breadcrumbs.at(-1);
    return last ? (last.children ?? []) : this.originalTriageData;
  }

  get hasFailed() {
    return this.tree.error !== undefined;
  }

  setBreadcrumbs(answers: TriageNode[]) {
    this.breadcrumbs = answers;
  }

  resetTriageState() {
    this.tree.reset();
    this.breadcrumbs = [];
    this.originalTriageData = [];
    this.isReady = false;
  }

  /** Starts anew, whatever has been answered for another service. */
  async getTriageData(serviceId: number) {
    this.resetTriageState();
    const take = ({ data }: { data: TriageNode[] }) => {
      this.originalTriageData = data;
      this.isReady = true;
    };
    await this.tree.run(() => triageApi.getTriageList(serviceId), take);
  }

  sendTriageAnalytics(answerId: number) {
    return triageApi.sendTriageAnalytics(answerId);
  }

  /** Nothing when there was no answer. */
  checkCoordinatedCareReferral(url: string) {
    return triageApi.checkCoordinatedCareReferral(url);
  }
}
