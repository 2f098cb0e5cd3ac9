import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import type { DocumentSource, MyDocumentRecord } from "app/core/entities/document";
import { toDate } from "app/core/helpers/dates";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import type { Page, PagedListSettings, PageRange } from "app/core/PagedList";
import { readAll } from "app/core/readAll";
import { MyDocumentTypeValue } from "app/records/documents/documentTypes";
import { type MyDocumentsQuery, myDocumentsApi } from "app/records/documents/myDocumentsApi";

type DocumentPage = Page<MyDocumentRecord>;
type FetchPage = (question: MyDocumentsQuery, range: PageRange) => Promise<DocumentPage>;

const pagesOf =
  (source: DocumentSource, type?: MyDocumentTypeValue): FetchPage =>
  (question, range) =>
    myDocumentsApi.getMyDocuments(source, { ...range, ...question, type });

const { Billing, Medical, Private } = MyDocumentTypeValue;

/** Private documents are surveys, reports on photos of the skin, and the patient's own files. */
const SOURCES: Record<MyDocumentTypeValue, FetchPage[]> = {
  [Medical]: [pagesOf("surveyAnswers", Medical)],
  [Private]: [pagesOf("surveyAnswers", Private), pagesOf("dermaAnalysis"), pagesOf("patientUploaded")],
  [Billing]: [pagesOf("invoice", Billing)],
};

/** Everything of one kind that somebody has. */
export const readDocuments = async (type: MyDocumentTypeValue, userId?: number) => {
  const sources = SOURCES[type].map((fetchPage) => readAll((range) => fetchPage({ userId }, range)));
  return (await Promise.all(sources)).flat();
};

/** A document without a date counts as the oldest. */
const timeOf = ({ date }: MyDocumentRecord) => toDate(date).getTime() || 0;

const addByTime = (documents: MyDocumentRecord[], page: MyDocumentRecord[]) =>
  uniqueArrayWithPrevious(page, documents, "key").sort((one, other) => timeOf(other) - timeOf(one));

/** How many documents each source has, and those that were read but aren't listed yet. */
type Progress = { totals: Map<FetchPage, number>; waiting: MyDocumentRecord[] };

const START: Progress = { totals: new Map(), waiting: [] };

/**
 * Lists several sources as if they were one, newest first. Each is asked for as long as it has more. What its
 * next page may come before waits for that page: if the source is in order, nothing is pushed in above the rows that the
 * patient looks at.
 */
export const listDocuments = (type: MyDocumentTypeValue): PagedListSettings<MyDocumentRecord, MyDocumentsQuery> => {
  const sources = SOURCES[type];
  let progress = START;
  // A page that the list no longer wants changes nothing.
  const progressAfter = new WeakMap<DocumentPage, Progress>();

  const fetchPage: FetchPage = async (question, range) => {
    const { totals, waiting } = range.offset === 0 ? START : progress;
    const due = sources.filter((source) => range.offset < (totals.get(source) ?? Number.POSITIVE_INFINITY));
    const pages = await Promise.all(due.map((source) => source(question, range)));
    const known = new Map([...totals, ...due.map((source, index) => [source, pages[index].total] as const)]);

    const unfinished = pages.filter(({ data, total }) => data.length > 0 && range.offset + range.limit < total);
    const reached = Math.max(...unfinished.map(({ data }) => Math.min(...data.map(timeOf))));
    const read = addByTime(
      waiting,
      pages.flatMap(({ data }) => data),
    );
    const isDue = (document: MyDocumentRecord) => timeOf(document) >= reached;

    const page = { data: read.filter(isDue), total: Math.max(...known.values()) };
    progressAfter.set(page, { totals: known, waiting: read.filter((document) => !isDue(document)) });
    return page;
  };
  const onPage = (page: DocumentPage) => {
    progress = progressAfter.get(page) ?? START;
  };
  return { pageSize: DATA_LIMIT_MEDIUM, fetchPage, onPage, join: addByTime };
};
