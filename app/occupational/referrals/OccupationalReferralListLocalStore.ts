import { makeAutoObservable } from "mobx";

/** The way from a referral to the dates for it: first its facilities are looked up, then one is chosen. */
export class OccupationalReferralListLocalStore {
  /** The referral whose facilities are being looked up. */
  loadingId?: number = undefined;
  openModal = false;
  haveFacilitiesFailed = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  startLoading(id: number) {
    this.loadingId = id;
  }

  stopLoading() {
    this.loadingId = undefined;
  }

  showFacilities(haveFailed: boolean) {
    this.stopLoading();
    this.haveFacilitiesFailed = haveFailed;
    this.openModal = true;
  }

  closeModal() {
    this.openModal = false;
  }
}
