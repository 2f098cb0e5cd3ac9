/** What a push message brings. Its title and description may stand only in the part that the system shows. */
export type PushMessage = { data: Record<string, string> };
