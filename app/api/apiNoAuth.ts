import { type ApiConfig, DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { HttpClient } from "app/api/HttpClient";
import { bearer, EHttpHeaders, ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import { showErrorAlert } from "app/api/showErrorAlert";

/**
 * The road to the main backend beside the session, for what is done whoever is signed in, if anybody. It neither ends a
 * session nor ends with one: every call is answered.
 */
export class ApiNoAuth {
  readonly mainClient: HttpClient;

  constructor(private readonly config: ApiConfig = DEFAULT_API_CONFIG) {
    const { url, timeout } = config;
    this.mainClient = new HttpClient({ baseUrl: url, timeout });
  }

  /** For the patient whose token it is. */
  as(token: string) {
    const { url, timeout } = this.config;
    return new HttpClient({
      baseUrl: url,
      timeout,
      isPrivate: true,
      onRequest: ({ headers }) => {
        headers.set(EHttpHeaders.AUTHORIZATION, bearer(token));
        return null;
      },
      // What a server has against a token is no text for patients.
      onResponse: (_, status) => status !== ERROR_CODE_UNAUTHORIZED,
    });
  }

  async getData<Body>(path: string, query?: object): Promise<{ data: Body }> {
    const { ok, data, status = null, problem } = await this.mainClient.send<Body>({ method: "GET", path, query });
    if (ok && data !== undefined) return { data };
    showErrorAlert(`Request ${path} failed with status code ${status}`);
    throw new Error("Bad-data", { cause: problem });
  }
}

export const apiNoAuth = new ApiNoAuth();
