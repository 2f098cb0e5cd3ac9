/** The first screens' pictures and messages come from the content service, which a browser would look up only then. */
export const connectEarly = (page: string, contentService?: string) => {
  if (!contentService) return page;
  const link = `<link rel="preconnect" href="${new URL(contentService).origin}" crossorigin />`;
  return page.replace("<title>", () => `${link}<title>`);
};
