import { Answer, json, nothing } from "./answers.ts";

const LONGEST_PAGE = 12;
/** Hundreds of services in pages of a dozen would keep everybody waiting. */
const SEARCHED = /^\/(Services|Localizations|Facilities|Personnel|GetScheduler)/;

/**
 * Answers as a backend may that keeps to the letter of what is agreed, so that the app meets it at every turn: it says
 * "OK" where nothing is read, null or nothing for an empty list, and gives fewer records than it is asked for.
 */
export const loosen = (path: string, result: unknown) => {
  const isNothing = result === undefined || (result instanceof Answer && result.status === 204);
  if (isNothing) return new Answer(200, "OK", "");
  if (path.startsWith("/control/")) return result;
  if (Array.isArray(result) && result.length === 0) return json(200, null);
  const { results, total } = Object(result) as { results?: unknown; total?: number };
  if (!Array.isArray(results)) return result;
  if (results.length === 0) return total === 0 ? nothing() : { results: null, total };
  return total === undefined || SEARCHED.test(path) ? result : { results: results.slice(0, LONGEST_PAGE), total };
};
