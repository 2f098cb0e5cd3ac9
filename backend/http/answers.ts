/** What a call sends back when a plain JSON body with status 200 isn't enough. */
export class Answer {
  status: number;
  body: string | Buffer;
  contentType: string;
  headers: Record<string, string>;

  constructor(status: number, body: string | Buffer, contentType: string, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.contentType = contentType;
    this.headers = headers;
  }
}

export const json = (status: number, body: unknown) => new Answer(status, JSON.stringify(body), "application/json");
export const html = (body: string, status = 200) => new Answer(status, body, "text/html; charset=utf-8");
export const file = (body: string | Buffer, contentType: string) =>
  new Answer(200, body, contentType, { "Cache-Control": "max-age=3600" });
export const nothing = () => new Answer(204, "", "");
export const redirect = (address: string) => new Answer(303, "", "", { Location: address });
