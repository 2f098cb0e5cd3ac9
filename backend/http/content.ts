import { nestFields } from "./nestFields.ts";
import { Upload } from "./Upload.ts";

/** The body of a request: fields and files of a form, or JSON whatever type it claims; any other text stays one. */
export const readContent = async (rawBody: Buffer, contentType = ""): Promise<unknown> => {
  if (rawBody.length === 0) return undefined;
  // Sent by the forms of pages.
  if (contentType.startsWith("application/x-www-form-urlencoded")) {
    return Object.fromEntries(new URLSearchParams(rawBody.toString()));
  }
  try {
    return contentType.startsWith("multipart/form-data")
      ? await readForm(rawBody, contentType)
      : JSON.parse(rawBody.toString());
  } catch {
    return rawBody.toString();
  }
};

const readForm = async (rawBody: Buffer, contentType: string) => {
  const form = await new Response(new Uint8Array(rawBody), { headers: { "Content-Type": contentType } }).formData();
  // The phone's own type of a form can't be looped through, Node's can.
  const fields = form as unknown as Iterable<[string, string | File]>;
  return nestFields(
    await Promise.all(Array.from(fields, async ([name, value]) => [name, await toField(value)] as const)),
  );
};

const toField = async (value: string | File) =>
  typeof value === "string" ? value : new Upload(value.name, value.type, Buffer.from(await value.arrayBuffer()));
