import { saveHandover, takeHandover } from "app/platform/handover";

test("what waits for the way back is handed out once, and then forgotten", async () => {
  await saveHandover("registration", { password: "Spokojnie.2027" });
  expect(await takeHandover("registration")).toEqual({ password: "Spokojnie.2027" });
  expect(await takeHandover("registration")).toBeNull();
});
