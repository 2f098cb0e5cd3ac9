import { flowBound, makeObservable, observableRef } from "mobx";
import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { CmsEntry } from "app/core/entities/content";
import { Loadings } from "app/core/enums";
import { startGraphicsApiNoAuth } from "app/home/startGraphicsApiNoAuth";
import type { RootStore } from "app/RootStore";

export class StartGraphicStore extends BaseStore {
  startGraphics: CmsEntry[] = [];

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { startGraphics: observableRef, getStartGraphics: flowBound });
    this.setInitialState();
  }

  *getStartGraphics(onSuccess?: () => void, onFailure?: OnFailure) {
    const answer = yield* this.request(startGraphicsApiNoAuth.getStartGraphics(), { loading: Loadings.APP, onFailure });
    this.startGraphics = answer?.data ?? [];
    if (answer) onSuccess?.();
  }
}
