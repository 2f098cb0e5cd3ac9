/** The backend has understood the request and says no; an outage or a lost connection says nothing. */
export const isRefusal = (status?: number) => status !== undefined && status >= 400 && status < 500;
