import type { DocumentSource, MyDocumentRecord } from "app/core/entities/document";
import { toDate } from "app/core/helpers/dates";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import type { Page, PageRange } from "app/core/PagedList";
import type { MyDocumentTypeValue } from "app/records/documents/documentTypes";
import { type MyDocumentsQuery, myDocumentsApi } from "app/records/documents/myDocumentsApi";

type FetchPage = (question: MyDocumentsQuery, range: PageRange) => Promise<Page<MyDocumentRecord>>;

export const pagesOf =
  (source: DocumentSource, type?: MyDocumentTypeValue): FetchPage =>
  (question, range) =>
    myDocumentsApi.getMyDocuments(source, { ...range, ...question, type });

/** Those without a date come last. Each is read once: that takes longer than comparing, and a list can be long. */
const newestFirst = (documents: MyDocumentRecord[]) =>
  documents
    .map((document) => ({ document, time: toDate(document.date).getTime() || 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ document }) => document);

/** Pages of several sources as those of one. Each is asked for as long as it has more. */
export const pagesTogether = (sources: FetchPage[]): FetchPage => {
  let totals = new Map<FetchPage, number>();
  return async (question, range) => {
    if (range.offset === 0) totals = new Map();
    // An answer that comes late must not count for the next question.
    const known = totals;
    const due = sources.filter((source) => range.offset < (known.get(source) ?? Number.POSITIVE_INFINITY));
    const pages = await Promise.all(
      due.map(async (source) => {
        const { data, total } = await source(question, range);
        known.set(source, total);
        return data;
      }),
    );
    return { data: newestFirst(pages.flat()), total: Math.max(...known.values()) };
  };
};

export const joinByDate = (documents: MyDocumentRecord[], page: MyDocumentRecord[]) =>
  newestFirst(uniqueArrayWithPrevious(page, documents, "key"));
