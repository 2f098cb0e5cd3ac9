import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { CmsEntry } from "app/core/entities/content";
import { Loadings } from "app/core/enums";

export class StartGraphicStore extends BaseStore {
  startGraphics: CmsEntry[] = [];

  async getStartGraphics() {
    const call = contentApiNoAuth.getEntries<CmsEntry>("start-graphics");
    const options = { loading: Loadings.APP, onFailure: () => this.setStartGraphics([]) };
    await this.request(call, options, ({ data }) => this.setStartGraphics(data));
  }

  private setStartGraphics(graphics: CmsEntry[]) {
    this.startGraphics = graphics;
  }
}
