import { type ApiConfig, DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { HttpClient } from "app/api/HttpClient";
import { showErrorAlert } from "app/api/showErrorAlert";

/** Reaches the main backend without a session, for what a person looks up before signing in. */
export class ApiNoAuth {
  readonly mainClient: HttpClient;

  constructor({ url, timeout }: ApiConfig = DEFAULT_API_CONFIG) {
    this.mainClient = new HttpClient({ baseUrl: url, timeout });
  }

  async getData<Body>(path: string, query?: object): Promise<{ data: Body }> {
    const { ok, data, status = null, problem } = await this.mainClient.send<Body>({ method: "GET", path, query });
    if (ok && data !== undefined) return { data };
    showErrorAlert(`Request ${path} failed with status code ${status}`);
    throw new Error("Bad-data", { cause: problem });
  }
}

export const apiNoAuth = new ApiNoAuth();
