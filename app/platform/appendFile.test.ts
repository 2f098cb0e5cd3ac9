import { convertFormDataAsync } from "expo/src/winter/fetch/convertFormData";
import { appendFile } from "app/platform/appendFile";

jest.mock("expo-file-system", () => ({
  File: class {
    bytes = async () => new TextEncoder().encode("%PDF");
  },
}));

test("a file leaves the phone with a name that people can read", async () => {
  const name = "Wypis ze szpitala, żółty.pdf";
  const parts: unknown[][] = [];
  const phoneForm = { append: (...part: unknown[]) => parts.push(part), entries: () => parts };
  appendFile(phoneForm as unknown as FormData, "files[0]", { name, size: 4, uri: "", mimeType: "application/pdf" });

  const { body, boundary } = await convertFormDataAsync(phoneForm as unknown as FormData);
  const headers = { "Content-Type": `multipart/form-data; boundary=${boundary}` };
  const received = (await new Response(body as BodyInit, { headers }).formData()) as unknown as Map<string, File>;
  expect(received.get("files[0]")).toMatchObject({ name, type: "application/pdf", size: 4 });
});
