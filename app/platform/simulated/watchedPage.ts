export type PageCall = { url: string; method?: "POST"; body?: string };
export type PageReport = PageCall | { back: true };
export type LoadedPage = { url: string; text?: string; address?: string };

/**
 * Runs within the page: its links and forms tell the app where they lead, and the app decides.
 * It stands here as a function so that it is checked like all other code; the page gets its text.
 */
const reportWhereLinksLead = () => {
  const tell = (report: PageReport) => window.parent.postMessage({ watchedPage: report }, "*");

  window.addEventListener("click", (event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>("a[href]");
    if (!link || event.defaultPrevented || link.getAttribute("href")?.startsWith("#")) return;
    const goesBack = link.href.startsWith("javascript:") && link.href.includes("history.back");
    if (link.protocol === "javascript:" && !goesBack) return;
    event.preventDefault();
    tell(goesBack ? { back: true } : { url: link.href });
  });

  window.addEventListener("submit", (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    const form = event.target as HTMLFormElement;
    const fields = new URLSearchParams(new FormData(form, event.submitter) as unknown as Record<string, string>);
    const url = new URL(form.getAttribute("action") ?? "", document.baseURI);
    if (form.method === "post") {
      tell({ url: url.href, method: "POST", body: fields.toString() });
    } else {
      url.search = fields.toString();
      tell({ url: url.href });
    }
  });
};

/** The page's text with its own address as the base of its links, and with the reports built in. */
export const watch = (text: string, url?: string) => {
  const base = url ? `<base href="${url.replaceAll('"', "%22")}">` : "";
  return `<!doctype html>${base}<script>(${reportWhereLinksLead})()</script>${text}`;
};

const isReachable = (url: string) =>
  fetch(url, { mode: "no-cors" }).then(
    () => true,
    () => false,
  );

/**
 * Fetches the page as a phone's web view would, so the address that redirects end at is known before it shows. Nothing
 * when there is no answer.
 */
export const loadPage = async ({ url, method, body }: PageCall): Promise<LoadedPage | undefined> => {
  try {
    const response = await fetch(url, {
      method,
      body,
      headers: body === undefined ? undefined : { "Content-Type": "application/x-www-form-urlencoded" },
    });
    if (response.headers.get("Content-Type")?.includes("html")) {
      return { url: response.url, text: watch(await response.text(), response.url) };
    }
    return { url: response.url, address: URL.createObjectURL(await response.blob()) };
  } catch {
    // A server that lets no other page read it can still be shown, but not watched.
    return (await isReachable(url)) ? { url, address: url } : undefined;
  }
};
