import { get } from "app/api/calls";
import type { HttpClient } from "app/api/HttpClient";

test("a fault in our own code stands in the developers' console, with its place and without secrets", async () => {
  const written = jest.spyOn(console, "error").mockImplementation();
  const client = { send: async () => ({ ok: true, status: 200, problem: null, data: {} }) } as unknown as HttpClient;
  const readWrongly = () => {
    throw new TypeError('no visit in {"accessToken":"geheim"}');
  };
  await expect(get(client, "/Bookings", readWrongly)).rejects.toThrow("bad-data");
  expect(written).toHaveBeenCalledTimes(1);
  const text = written.mock.calls[0].join(" ");
  expect(text).toContain("readWrongly");
  expect(text).not.toContain("geheim");
});
