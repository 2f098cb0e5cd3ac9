import type { Page } from "@playwright/test";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";

const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).first().click();

const openVisit = async (page: Page) => {
  await enterHome(page);
  await press(page, "Dołącz do wideokonsultacji");
};

/** Of the doctor and of the patient, once they move. */
const countPictures = (page: Page) =>
  page.locator("video").evaluateAll((videos) => {
    const isMoving = (video: HTMLVideoElement) => video.videoWidth > 0 && video.currentTime > 0;
    return videos.filter((video) => isMoving(video as HTMLVideoElement)).length;
  });

const write = async (page: Page, text: string) => {
  await page.getByRole("textbox", { name: "Napisz wiadomość" }).fill(text);
  await press(page, "Wyślij");
};

/** Keeps account of the cameras and microphones that the page opens. */
const watchDevices = async (page: Page) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    const tracks: MediaStreamTrack[] = [];
    Object.assign(window, { tracks });
    mediaDevices.getUserMedia = async (devices) => {
      const stream = await open(devices);
      tracks.push(...stream.getTracks());
      return stream;
    };
  });
  await page.reload();
  return () =>
    page.evaluate(() => {
      const { tracks } = window as unknown as { tracks: MediaStreamTrack[] };
      return tracks.filter(({ readyState }) => readyState === "live").map(({ kind }) => kind);
    });
};

test.describe("with a camera and a microphone", () => {
  test.use({ permissions: ["camera", "microphone"] });

  test("patient and doctor see each other, write and send files until the doctor ends the visit", async ({ phone }) => {
    const devicesInUse = await watchDevices(phone);
    await openVisit(phone);
    await press(phone, "Rozpocznij");
    await expect.poll(() => countPictures(phone)).toBe(2);
    await expect.poll(devicesInUse).toEqual(["audio", "video"]);
    await expect(phone.getByRole("heading", { name: "Wideokonsultacja" })).toBeFocused();
    await press(phone, /^Czat, .*: 1$/);
    await expect(phone.getByText("Dzień dobry! W czym mogę pomóc?", { exact: true })).toBeVisible();
    await expectNoBarriers(phone);

    const chooser = phone.waitForEvent("filechooser");
    await press(phone, "Dodaj zdjęcie lub plik");
    await press(phone, "Pliki");
    const content = { mimeType: "application/pdf", buffer: Buffer.from("%PDF-1.7") };
    await (await chooser).setFiles({ name: "Wypis.pdf", ...content });
    await expect(phone.getByRole("button", { name: "Wypis.pdf" })).toBeVisible();
    await expect(phone.getByText("Dziękuję, już oglądam.", { exact: true })).toBeVisible();

    await write(phone, "Proszę o zalecenia");
    await press(phone, "Zalecenia.pdf");
    await expect(phone.getByTestId("pdf")).toBeVisible();
    await phone.getByRole("button", { name: "Wróć" }).last().click();

    await write(phone, "Dziękuję, do widzenia");
    await expect(phone.getByText("Spotkanie zostało zakończone")).toBeVisible();
    expect(await devicesInUse()).toEqual([]);
    await press(phone, "Przejdź do Strefy Pacjenta");
    await press(phone, "Dołącz do wideokonsultacji");
    await press(phone, "Rozpocznij");
    await expect(phone.getByText(/Wideokonsultacja zakończona/)).toBeVisible();
  });

  test("a broken connection comes back with the chat, and only hanging up ends the visit", async ({ web }) => {
    const devicesInUse = await watchDevices(web);
    await openVisit(web);
    await press(web, "Rozpocznij");
    await press(web, /^Czat, .*: 1$/);
    await write(web, "Zerwij połączenie");
    await expect(web.getByText("Nie można rozpocząć wideokonsultacji. Spróbuj ponownie")).toBeVisible();
    expect(await devicesInUse()).toEqual([]);

    await press(web, "OK");
    await press(web, "Rozpocznij");
    await expect.poll(() => countPictures(web)).toBe(2);
    await press(web, /^Czat/);
    await expect(web.getByText("Zerwij połączenie", { exact: true })).toHaveCount(1);
    await write(web, "Proszę o zalecenia");
    await press(web, "Zalecenia.pdf");
    await expect(web.getByTestId("pdf")).toBeVisible();
    await web.goBack();
    await expect(web.getByTestId("pdf")).toBeHidden();
    await web.goBack();
    await press(web, "Obróć kamerę");
    await press(web, "Rozłącz się");
    await expect(web.getByText("Spotkanie zostało zakończone")).toBeVisible();
    await expect.poll(devicesInUse).toEqual([]);
  });
});

test("whoever refuses the camera hears how to allow it", async ({ web }) => {
  await openVisit(web);
  await expect(web.getByText(/Nie zezwoliłeś na wykorzystanie Twojej kamery/)).toBeVisible();
  await expectNoBarriers(web);
});

test("no page loads the service's libraries before a visit is opened", async ({ web }) => {
  const texts: Promise<string>[] = [];
  web.on("response", (response) => {
    if (response.url().endsWith(".js")) texts.push(response.text());
  });
  const hasLibraries = async () => /twilio/i.test((await Promise.all(texts)).join());
  await web.reload();
  await enterHome(web);
  expect(await hasLibraries()).toBe(false);
  await press(web, "Dołącz do wideokonsultacji");
  await expect.poll(hasLibraries).toBe(true);
});
