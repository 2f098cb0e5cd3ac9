/** What has reached the local backend so far: a page that is left takes back a call that is still on its way. */
export const readRequests = async ({ backend }: { backend: string }) =>
  (await fetch(`${backend}/control/requests`)).text();
