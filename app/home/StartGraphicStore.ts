import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { CmsEntry } from "app/core/entities/content";
import { Loadings } from "app/core/enums";
import { startGraphicsApiNoAuth } from "app/home/startGraphicsApiNoAuth";

export class StartGraphicStore extends BaseStore {
  startGraphics: CmsEntry[] = [];

  *getStartGraphics(onSuccess?: () => void, onFailure?: OnFailure) {
    const answer = yield* this.request(startGraphicsApiNoAuth.getStartGraphics(), { loading: Loadings.APP, onFailure });
    this.startGraphics = answer?.data ?? [];
    if (answer) onSuccess?.();
  }
}
