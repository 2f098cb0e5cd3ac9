import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { CmsEntry } from "app/core/entities/content";
import { Loadings } from "app/core/enums";

export class StartGraphicStore extends BaseStore {
  startGraphics: CmsEntry[] = [];

  *getStartGraphics(onSuccess?: () => void, onFailure?: OnFailure) {
    const call = contentApiNoAuth.getEntries<CmsEntry>("start-graphics");
    const answer = yield* this.request(call, { loading: Loadings.APP, onFailure });
    this.startGraphics = answer?.data ?? [];
    if (answer) onSuccess?.();
  }
}
