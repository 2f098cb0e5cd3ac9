import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { CmsEntry } from "app/core/entities/content";

export class StartGraphicStore extends BaseStore {
  startGraphics: CmsEntry[] = [];

  /** Without a cover over the app: pictures keep nobody from signing in. */
  async getStartGraphics() {
    const call = contentApiNoAuth.getEntries<CmsEntry>("start-graphics");
    await this.request(call, { onFailure: () => this.setStartGraphics([]) }, ({ data }) => this.setStartGraphics(data));
  }

  private setStartGraphics(graphics: CmsEntry[]) {
    this.startGraphics = graphics;
  }
}
