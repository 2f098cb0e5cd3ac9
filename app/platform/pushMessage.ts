/** What a push message brings; the texts of a system notification are not part of it. */
export type PushMessage = { data: Record<string, string> };
