import type { ApiRequest, ApiResponse, CallExtras, HttpClient } from "app/api/HttpClient";
import { ERROR_CODE_BAD_REQUEST, ERROR_CODE_NOT_FOUND, ERROR_CODE_REQUEST_TIMEOUT } from "app/api/http";
import { type ApiProblemKind, getGeneralApiProblem } from "app/api/problem";
import type { ApiErrorResult, ApiListResult, ApiResult, ChangeOutcome } from "app/api/results";
import { showErrorAlert } from "app/api/showErrorAlert";
import { consoleDev } from "app/core/helpers/consoleDev";
import { withoutSecrets } from "app/core/helpers/withoutSecrets";
import type { PageRange } from "app/core/PagedList";

/**
 * Turns the backend's record into ours. Where one is given, an answer without a body is a failure, unless it says what
 * that is as good as.
 */
type Read<Dto, Data> = ((body: Dto) => Data) & { nothing?: Dto };

/** For a record that is ours as it comes. */
export const asIs = <Data>(body: Data) => body;

type RawAnswer<Data> = Pick<ApiResponse<Data>, "ok" | "status" | "data" | "text"> & {
  problem: ApiProblemKind | null;
};

/** What a call of each form gives. */
type Outcome<Data> = {
  /** The answer as promised; anything else throws an error whose message is the problem's kind. */
  standard: ApiResult<Data>;
  /** As standard, but a refusal comes back with the server's own words. */
  message: ApiResult<Data> | ApiErrorResult;
  /** As standard, but a request that the backend finds wrong (400) gives nothing, and developers aren't told of it. */
  refusable: ApiResult<Data | undefined>;
  /** For what changes something: nothing but a success counts as one. Never throws. */
  change: ChangeOutcome<Data>;
  /** The answer itself, for callers that judge it on their own. Never throws. */
  raw: RawAnswer<Data>;
};
type Form = keyof Outcome<unknown>;

type Finish<F extends Form> = <Dto, Data>(response: ApiResponse<Dto>, read?: Read<Dto, Data>) => Outcome<Data>[F];

const callsOf = <F extends Form>(finish: Finish<F>) => {
  const send = async <Dto, Data>(client: HttpClient, request: ApiRequest, read?: Read<Dto, Data>) =>
    finish(await client.send<Dto>(request), read);

  const sendBody =
    (method: ApiRequest["method"]) =>
    <Dto, Data = undefined>(
      client: HttpClient,
      path: string,
      body?: unknown,
      read?: Read<Dto, Data>,
      extras?: CallExtras,
    ) =>
      send(client, { ...extras, method, path, body }, read);

  const sendQuery =
    (method: ApiRequest["method"]) =>
    <Dto, Data = undefined>(
      client: HttpClient,
      path: string,
      query?: object,
      read?: Read<Dto, Data>,
      extras?: CallExtras,
    ) =>
      send(client, { ...extras, method, path, query }, read);

  return {
    send,
    get: <Dto, Data>(client: HttpClient, path: string, read: Read<Dto, Data>, query?: object, extras?: CallExtras) =>
      send(client, { ...extras, method: "GET", path, query }, read),
    post: sendBody("POST"),
    put: sendBody("PUT"),
    patch: sendBody("PATCH"),
    remove: sendQuery("DELETE"),
    options: sendQuery("OPTIONS"),
  };
};

/** What a failing server says is for developers only, unless it is the backend's own refusal. */
const wordsOf = <Dto>({ problem, data, text }: ApiResponse<Dto>) =>
  problem === "SERVER_ERROR" && membersOf(data).error !== true ? {} : { data, text };

const take = <Dto, Data>(response: ApiResponse<Dto>, read?: Read<Dto, Data>): RawAnswer<Data> => {
  const { ok, status } = response;
  const { data, text } = wordsOf(response);
  const body = data ?? (ok && text === undefined ? read?.nothing : undefined);
  const problem = getGeneralApiProblem(response)?.kind ?? null;
  try {
    const data = body === undefined ? undefined : read?.(body);
    return { ok, status, text, problem, data };
  } catch (fault) {
    consoleDev("An answer couldn't be read", fault);
    return { ok: false, status, text, problem: problem ?? "bad-data" };
  }
};

/** As `take`, but nothing where a record is due is a failure too, and developers are told of one. */
const examine = <Dto, Data>(response: ApiResponse<Dto>, read?: Read<Dto, Data>): RawAnswer<Data> => {
  const answer = take(response, read);
  const isMissing = answer.ok && read !== undefined && answer.data === undefined;
  const problem = isMissing ? "bad-data" : answer.problem;
  if (problem) alertDevelopers(response);
  return { ...answer, ok: problem === null, problem };
};

const alertDevelopers = ({ data, text, status }: ApiResponse<unknown>) => {
  const message = text ?? (typeof data === "string" ? data : (membersOf(data).title ?? membersOf(data).message));
  if (typeof message === "string") showErrorAlert(withoutSecrets(message), status);
};

const membersOf = (body: unknown) =>
  (body ?? {}) as { title?: unknown; message?: unknown; error?: unknown; success?: unknown };

const orThrow: Finish<"standard"> = (response, read) => {
  const { problem, data, status } = examine(response, read);
  if (problem) throw new Error(problem);
  return { kind: "ok", data: data as NonNullable<typeof data>, status };
};

export const { get, post, patch } = callsOf<"standard">(orThrow);

/** As standard, but an answer that holds what was asked for counts, whatever status has come with it. */
const despiteStatus = (isAnswer: (response: ApiResponse<unknown>) => boolean) =>
  callsOf<"standard">((response, read) =>
    orThrow(isAnswer(response) ? { ...response, problem: null } : response, read),
  );

/** Whether somebody may have something. A no has the words for it. */
export const { get: getEligibility } = despiteStatus(({ data }) => typeof Object(data).isEligible === "boolean");

/** Some backends call it "not found" when a list is empty. */
const { get: askForList } = despiteStatus(
  ({ status, data }) => status === ERROR_CODE_NOT_FOUND && "results" in Object(data),
);

export const refusable = callsOf<"refusable">((response, read) =>
  response.status === ERROR_CODE_BAD_REQUEST
    ? { kind: "ok", data: undefined, status: response.status }
    : orThrow(response, read),
);

export const orMessage = callsOf<"message">((response, read) => {
  const { problem, data, status, text } = examine(response, read);
  if (!problem) return { kind: "ok", data: data as NonNullable<typeof data>, status };
  const errorMessage = (response.problem !== "SERVER_ERROR" && messageOf(response)) || null;
  return { error: true, errorMessage, status, text };
});

/**
 * Some refusals come with a success status, or with that of a failing server. A gateway that has waited too long says
 * nothing of what the backend has done.
 */
const isRefusal = ({ ok, status, problem, data }: ApiResponse<unknown>) => {
  const { error, success } = membersOf(data);
  const isRefused = problem === "CLIENT_ERROR" && status !== ERROR_CODE_REQUEST_TIMEOUT;
  return isRefused || error === true || (ok && (Boolean(error) || success === false));
};

const messageOf = ({ data }: ApiResponse<unknown>) => {
  const { message } = membersOf(data);
  return typeof message === "string" ? message : undefined;
};

const judge: Finish<"change"> = (response, read) => {
  if (!isRefusal(response)) {
    const { problem, data } = examine(response, read);
    if (problem) return { kind: "unknown", serverWords: messageOf(response) };
    return { kind: "done", data: data as NonNullable<typeof data> };
  }
  const message = messageOf(response);
  if (message === undefined) alertDevelopers(response);
  return { kind: "refused", message, status: response.status };
};

export const change = callsOf<"change">(judge);

/** What an answer names by its id is there, whatever status has come with it. */
export const create = async (client: HttpClient, path: string, body: unknown): Promise<ChangeOutcome<number>> => {
  const response = await client.send<{ results?: { id?: number } }>({ method: "POST", path, body });
  const id = response.data?.results?.id;
  return id ? { kind: "done", data: id } : judge<unknown, number>(response, () => undefined as never);
};

export const raw = callsOf<"raw">(take);

/** Where a success without a body is as good as another: some backends say so that a list is empty. */
export const reading = <Dto, Data>(nothing: Dto, read: (body: Dto) => Data): Read<Dto, Data> =>
  Object.assign(read, { nothing });

/**
 * Reads each record of a list by itself: one that can't be read costs the patient no other. When none can be read, the
 * answer can't be, as an empty list would say that there is nothing.
 */
export const each = <Dto, Item>(read: Read<Dto, Item>) =>
  reading([] as Dto[], (records) => {
    const items: Item[] = [];
    const faults: unknown[] = [];
    for (const record of records) {
      try {
        items.push(read(record));
      } catch (fault) {
        consoleDev("A record couldn't be read", fault);
        faults.push(fault);
      }
    }
    if (faults.length > 0) showErrorAlert(`${faults.length} of ${records.length} records left out: ${faults[0]}`);
    if (faults.length > 0 && items.length === 0) throw faults[0];
    return items;
  });

type ListBody<Dto> = { results?: Dto[]; total?: number };

/** The envelope in which lists come: one page, and the count of all matches. An empty one may hold null for the page. */
const asList = <Dto>() =>
  reading({ results: [] } as ListBody<Dto>, (body) => {
    if (!("results" in body) && body.total !== 0) throw new Error("bad-data");
    const { results = [], total = results.length } = body;
    return { results, total };
  });

export const pageOf = <Dto, Item>(read: Read<Dto, Item>) =>
  reading({ results: [] } as ListBody<Dto>, (body) => {
    const { results, total } = asList<Dto>()(body);
    return { data: each(read)(results), total, count: results.length };
  });

/**
 * Some backends give fewer records at a time than are asked for. Then this asks on, until the page is full or nothing
 * new comes.
 */
export const getList = async <Dto, Item>(
  client: HttpClient,
  path: string,
  read: Read<Dto, Item>,
  query: object = {},
  extras?: CallExtras,
): Promise<ApiListResult<Item>> => {
  const ask = (range?: PageRange) => askForList(client, path, asList<Dto>(), { ...query, ...range }, extras);
  const { limit = 0, offset = 0 } = query as Partial<PageRange>;
  const { data: first, ...answer } = await ask();
  let { results, total } = first;
  while (results.length > 0 && results.length < limit && offset + results.length < total) {
    const { data: next } = await ask({ limit: limit - results.length, offset: offset + results.length });
    const known = new Set(results.map(keyOf));
    const added = next.results.filter((record) => !known.has(keyOf(record)));
    if (added.length === 0) break;
    results = [...results, ...added];
    total = next.total;
  }
  try {
    return { ...answer, data: each(read)(results), total };
  } catch {
    throw new Error("bad-data");
  }
};

/** The others move on when one comes or goes meanwhile. */
const keyOf = (record: unknown) => (record as { id?: unknown }).id ?? JSON.stringify(record);

/** For a look-up by id, which answers with a list of one. */
export const getFirst = <Dto, Data>(
  client: HttpClient,
  path: string,
  read: Read<Dto, Data>,
  query?: object,
  extras?: CallExtras,
) =>
  get(
    client,
    path,
    ({ results: [first] = [] }: ListBody<Dto>) => (first === undefined ? undefined : read(first)) as Data,
    query,
    extras,
  );
