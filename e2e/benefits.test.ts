import { drawPicture } from "../backend/papers/drawPicture.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { press } from "./press";

test("a patient gets a code for help at night, and a new one when it has expired", async ({ phone, control }) => {
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Mój pakiet");
  const openForChild = async () => {
    await press(phone, "Nocna Pomoc Medyczna");
    await phone.getByRole("radio", { name: "Zofia Kowalska" }).click();
  };
  await openForChild();
  await press(phone, "Pobierz kod");
  const code = phone.getByText(/^\d{3} \d{3} \d{3}$/);
  const first = (await code.textContent()) ?? "";
  // The button that had the focus has given way to the code.
  await expect(phone.getByRole("heading", { name: "Nocna Pomoc Medyczna" })).toBeFocused();
  await expectNoBarriers(phone);

  const openAgain = async () => {
    await press(phone, "Wróć");
    await openForChild();
  };
  await openAgain();
  await expect(code).toHaveText(first);
  await control("wait", { minutes: 24 * 60 });
  await openAgain();
  await press(phone, "Pobierz kod");
  await expect(code).not.toHaveText(first);
});

test("a photo of the skin is taken, found too small, taken again and sent", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Zrób zdjęcie: Sprawdź znamię bez wychodzenia z domu");
  await phone.getByRole("radio", { name: "Anna Kowalska" }).click();
  const takePhoto = async (buffer: Buffer) => {
    const camera = phone.waitForEvent("filechooser");
    await press(phone, "Zrób zdjęcie");
    await (await camera).setFiles({ name: "plecy.png", mimeType: "image/png", buffer });
  };
  const send = () => press(phone, "Wyrażam zgodę na zapisy regulaminu. Prześlij zdjęcie.");
  const picture = drawPicture("mole", 1);
  await takePhoto(picture.subarray(0, 5000));
  await send();
  await expect(phone.getByText(/^Zdjęcie jest za małe/)).toBeVisible();
  await press(phone, "Rozumiem");
  await press(phone, "Usuń");
  await takePhoto(picture);
  await expectNoBarriers(phone);
  await send();
  await expect(phone.getByText(/^Twoje zdjęcie zostało przesłane pomyślnie/)).toBeVisible();
  await press(phone, "OK");
  await expect(findHome(phone)).toBeVisible();
});

test("a facility is found on the map, and called from the list", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Kontakt i oddziały");
  await press(phone, "ZEL Białystok, Branickiego");
  await expectNoBarriers(phone);
  await press(phone, "Pokaż oddział na mapie");
  await phone.getByRole("textbox", { name: "Szukaj..." }).fill("długa gdynia");
  const found = phone.locator("button:visible", { hasText: "ZEL Gdynia, Długa" }).last();
  await found.click();
  const address = phone.getByText(/^Gdynia ul\.Długa/);
  await expect(address).toBeVisible();
  await press(phone, "Wróć");
  await found.click();
  await expect(address).toBeVisible();
  await phone
    .getByRole("link", { name: /^22 000 / })
    .last()
    .click();
  await expect(phone.getByText(/^tel:22 000 /)).toBeVisible();
});

test("teleassistance opens from the package, and is left from any of its pages", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Mój pakiet");
  await press(phone, "Teleasysta ZEL");
  const page = phone.frameLocator("iframe");
  await page.getByRole("link", { name: "Kiedy to zrobić?" }).click();
  await expect(page.getByText(/krwawienia/)).toBeVisible();
  await phone.keyboard.press("Escape");
  await expect(phone.getByRole("heading", { name: "Mój pakiet" })).toBeVisible();
});
