/*
 * Walks through the home screen and what opens from it: visits, tasks, news, a visit's details and
 * its survey. Each test gets there by enterHome, and some then change the backend's answers by
 * path through control("faults"), to delay them, make them fail or replace them. Two concerns run
 * through the tests: what the patient looks at or presses must stay in its place, which is checked
 * by comparing boxes, and the focus must be where a keyboard or a screen reader needs it.
 */
import type { Page, Response } from "@playwright/test";
import { enterHome, findHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { press } from "./press";

test("the next visit of a parent and of each child", async ({ phone, control }) => {
  await enterHome(phone);
  // They join those to come, which must stay where they are.
  await control("faults", { path: "/Bookings?status=Archived", delayMs: 300 });
  // The button that opens the choice bears the name of the account now shown, so each round needs
  // the name from the round before.
  let shown = "Wszyscy";
  for (const [account, visit] of [
    ["Zofia Kowalska", "Konsultacja pediatry"],
    ["Jan Kowalski", "Szczepienie przeciw grypie"],
    ["Anna Kowalska", "Wideokonsultacja internisty"],
  ]) {
    await press(phone, `Wybierz konto: ${shown}`);
    await phone.getByRole("dialog").getByText(account, { exact: true }).last().click();
    const card = phone.getByRole("button", { name: new RegExp(`^Anuluj wizytę: ${visit}`) }).first();
    await expect(card).toBeInViewport({ ratio: 1 });
    // Taken while the archived visits are still held back by 300 ms. Once a finished visit is in
    // the page, even out of sight, the card must have exactly the same box.
    const place = await card.boundingBox();
    await expect(phone.getByText("Wizyta zakończona").first()).toBeAttached();
    expect(await card.boundingBox()).toEqual(place);
    shown = account;
  }
});

test("a task is followed from its card, which is then closed for good", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Dodaj dokument: Dodaj wyniki z innych placówek");
  await expect(phone.getByRole("heading", { name: "Moje dokumenty" })).toBeVisible();
  await phone.keyboard.press("Escape");
  await press(phone, "Ukryj: Dodaj wyniki z innych placówek");
  // A locator searches anew at each use, so this one serves before the reload, after it, and in
  // the full list.
  const task = phone.getByText("Dodaj wyniki z innych placówek").locator("visible=true");
  await expect(task).toHaveCount(0);
  // The button that had the focus has gone with it.
  await expect(phone.getByRole("button", { name: "Do zrobienia" })).toBeFocused();
  await phone.reload();
  // Another card has to be there first. On a list that is still loading, the count of 0 would pass
  // without proving anything.
  await expect(phone.getByRole("button", { name: /^Ukryj: / }).first()).toBeVisible();
  await expect(task).toHaveCount(0);
  // Hiding takes the card off the home screen only: the list that opens here still has the task.
  await press(phone, "Do zrobienia");
  await expect(task).toBeVisible();
  await expectNoBarriers(phone);
});

/** A scrolled row can stand between two pixels, of which the smallest button has few. */
const WHOLE = { ratio: 0.95 };

test("what Tab leads to in a row of cards is seen whole", async ({ phone }) => {
  await enterHome(phone);
  // Until the visits are there, Tab leads on to what they then move away.
  await phone
    .getByRole("button", { name: /^Zmień termin: / })
    .first()
    .focus();
  // Twenty presses lead past the end of what is seen at first, so the rows have to scroll along
  // with the focus.
  for (let step = 0; step < 20; step += 1) {
    await phone.keyboard.press("Tab");
    await expect(phone.locator(":focus")).toBeInViewport(WHOLE);
  }
});

test("with the keyboard, what most come for is next to the title, and no card is far from another", async ({ web }) => {
  await enterHome(web);
  const focused = web.locator(":focus");
  for (const name of ["Umów wizytę", "Zamów receptę"]) {
    await web.keyboard.press("Tab");
    await expect(focused).toHaveAccessibleName(name);
  }
  // The last arrow goes down to this card, so it must be loaded before the keys begin.
  await expect(web.getByRole("button", { name: /^Dodaj dokument: / })).toBeVisible();
  await web.getByRole("button", { name: /^Anuluj wizytę: Wideokonsultacja internisty/ }).focus();
  // Two steps right and one left stay among the visits, down leads to the tasks. The names begin
  // at the colon, since it's the visit that counts and not which of a card's buttons has the
  // focus.
  for (const [key, name] of [
    ["ArrowRight", /: Konsultacja pediatry/],
    ["ArrowRight", /: Konsultacja dermatologa/],
    ["ArrowLeft", /: Konsultacja pediatry/],
    ["ArrowDown", /^Dodaj dokument: /],
  ] as const) {
    await web.keyboard.press(key);
    await expect(focused).toHaveAccessibleName(name);
    await expect(focused).toBeInViewport(WHOLE);
  }
});

test("keys scroll what has just opened, before anything on it is pressed", async ({ web }) => {
  const expectScrollBy = (key: string) => {
    // The key is pressed again on each try, because a screen that is still loading may be too
    // short to scroll. It's enough that one element of a screen that isn't hidden has moved from
    // its top.
    const press = async () => {
      await web.keyboard.press(key);
      const parts = web.locator("[data-testid^='screen ']:not([aria-hidden=true]) *");
      return parts.evaluateAll((all) => all.some(({ scrollTop }) => scrollTop > 0));
    };
    return expect.poll(press).toBe(true);
  };
  await enterHome(web);
  // After the reload nothing has been clicked, so the first key must work without any help from a
  // press.
  await web.reload();
  await expect(findHome(web)).toBeVisible();
  await expectScrollBy("PageDown");
  for (const [name, key] of [
    ["Recepty", "Space"],
    ["Skierowania", "End"],
  ]) {
    await web.getByRole("navigation").getByRole("button", { name }).click();
    // The title has the focus when the screen opens. By the end of the round it's on a group, so
    // the key has moved it there.
    await expect(web.getByRole("heading", { name, exact: true })).toBeFocused();
    await expectScrollBy(key);
    // Of anything else a screen reader would read out all that it holds.
    await expect(web.locator(":focus")).toHaveRole("group");
  }
});

test("a card of which only a part is seen stays under the finger that presses it", async ({ phone }) => {
  await enterHome(phone);
  const card = phone.getByRole("button", { name: /^Potwierdź w aplikacji: Konsultacja pediatry/ });
  // Without a card that is partly cut off, the rest of the test would prove nothing.
  await expect(card).not.toBeInViewport(WHOLE);
  // The screen may still be sliding in.
  await phone
    .getByTestId(/^screen /)
    .evaluateAll((screens) =>
      Promise.all(screens.flatMap((screen) => screen.getAnimations().map(({ finished }) => finished))),
    );
  const place = await card.boundingBox();
  // The box is null if the card can't be seen. The fallback then presses near the window's corner,
  // and the card doesn't get the focus that is expected next.
  const { x, y } = place ?? { x: 0, y: 0 };
  await phone.mouse.move(x + 10, y + 10);
  await phone.mouse.down();
  // With the keyboard, focus scrolls a card into full view. Under a finger it mustn't, or the
  // release would hit something else, so the box is compared once the focus has arrived and before
  // the button is let go.
  await expect(card).toBeFocused();
  expect(await card.boundingBox()).toEqual(place);
});

test("a day on which nothing but the profile can be loaded", async ({ phone, control, servers }) => {
  await enterHome(phone);
  // The first fault makes every path fail. The second has neither status nor delay and lets the
  // profile through, which the choice of accounts needs.
  await control("faults", { path: "/", status: 500 });
  await control("faults", { path: "/Users?" });
  await phone.reload();
  await expect(phone.getByText("Nie udało się wczytać listy.")).toHaveCount(3);
  // A list that couldn't be loaded mustn't claim that there is nothing in it.
  await expect(phone.getByText(/Nie masz|Wszystko zrobione|Nie mamy|Na razie nic/)).toHaveCount(0);
  await expectNoBarriers(phone);
  await expect(phone.getByRole("button", { name: "Wszyscy" })).toBeVisible();
  await fetch(`${servers.backend}/control/faults`, { method: "DELETE" });
  await press(phone, "Spróbuj ponownie");
  await expect(phone.getByText("Wideokonsultacja internisty").first()).toBeInViewport();
  // One retry concerns one list: of three messages, two remain.
  await expect(phone.getByText("Nie udało się wczytać listy.")).toHaveCount(2);
});

/** From above the visits, as a card that the mouse doesn't leave would be pressed. */
const pull = async ({ mouse }: Page) => {
  // Draws 225 pixels down in three moves, to 150, 225 and 300, as a finger would, rather than in
  // one jump.
  await mouse.move(200, 75);
  await mouse.down();
  await mouse.move(200, 300, { steps: 3 });
  await mouse.up();
};

test("what is new comes within a minute, or when the patient pulls", async ({ phone, control }) => {
  // Replaces the whole answer with a single article, so its title can't come from an earlier load.
  const publish = (title: string) => {
    const attributes = { title, createdAt: "2027-01-01T08:00:00Z", updatedAt: "2027-01-01T08:00:00Z" };
    return control("faults", { path: "/strapi/api/articles", body: { data: [{ id: 1, attributes }] } });
  };
  // The clock has to be in place before the app sets its timers, hence the reload. Then runFor
  // lets a minute's worth of them go off without a real minute's wait.
  await phone.clock.install();
  await phone.reload();
  await enterHome(phone);
  await publish("Nowy oddział");
  await phone.clock.runFor(60_000);
  await expect(phone.getByText("Nowy oddział")).toBeVisible();

  await publish("Nowi lekarze");
  await pull(phone);
  await expect(phone.getByText("Nowi lekarze")).toBeVisible();
  await expect(findHome(phone)).toBeVisible();

  // The refresh from the last pull must be over, or the next one could get mixed up with it.
  await expect(phone.getByRole("progressbar")).toHaveCount(0);
  await control("faults", { path: "/Bookings", cut: true });
  await pull(phone);
  await expect(phone.getByText(/^Nie udało się odświeżyć/)).toBeVisible();
});

test("the arrival for a visit is confirmed from its details", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("button", { name: /^Konsultacja pediatry/ }).click();
  await expect(phone.getByRole("heading", { name: "Nadchodząca wizyta" })).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, /^Potwierdź w aplikacji/);
  await press(phone, "Potwierdzam wizytę");
  await expect(phone.getByRole("dialog")).toContainText("Zapraszamy pod gabinet");
  await press(phone, "OK");
  // The confirmation changes the details that are open, without loading the page anew.
  await expect(phone.getByText("Podejdź pod gabinet").locator("visible=true")).toBeVisible();
});

test("a past visit shows its advice, and is rated once", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Historia" }).click();
  await phone
    .getByRole("button", { name: /^Konsultacja internisty/ })
    .first()
    .click();
  await expect(phone.getByText(/^Mierz ciśnienie/)).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, /^Oceń wizytę/);
  const survey = phone.frameLocator("iframe");
  await expect(survey.getByText("Bardzo dobrze")).toBeVisible();
  // Leaving an unfinished survey brings up a question first. The way back leads to the same
  // survey, which can still be answered.
  await phone.keyboard.press("Escape");
  await press(phone, "Wróć do ankiety");
  await survey.getByText("Bardzo dobrze").click();
  await survey.getByText("Tak", { exact: true }).click();
  await survey.getByRole("button", { name: "Wyślij odpowiedzi" }).click();
  await survey.getByRole("link", { name: "Wróć do ZEL" }).click();
  await expect(phone.getByText(/^Mierz ciśnienie/)).toBeVisible();
  await expect(phone.getByRole("button", { name: "Oceń wizytę" }).locator("visible=true")).toHaveCount(0);
});

test("a survey that was sent in the web version stays behind, for the browser too", async ({ web, servers }) => {
  await enterHome(web);
  await web
    .getByRole("button", { name: /^(Moje wizyty|Historia wizyt)$/ })
    .first()
    .click();
  await press(web, /^Oceń wizytę/);
  const survey = web.frameLocator("iframe");
  await survey.getByText("Bardzo dobrze").click();
  await survey.getByText("Tak", { exact: true }).click();
  // The address is checked first, so that only answers about a single visit are read. One that
  // holds "answerId" shows that the app has learnt of the survey.
  const isAnswered = async (response: Response) =>
    response.url().includes("/Bookings?id=") && (await response.text()).includes("answerId");
  // Begun before the survey is sent, since the answer may arrive before the thanks are seen.
  const known = web.waitForResponse(isAnswered);
  await survey.getByRole("button", { name: "Wyślij odpowiedzi" }).click();
  await expect(survey.getByText("Mamy już Twoje odpowiedzi")).toBeVisible();
  // Until then the app asks whether to give them up.
  await known;
  await press(web, "Wróć");
  await expect(web).toHaveURL(`${servers.web}/HomeMyBooking`);
  await expect(web.getByRole("dialog")).toHaveCount(0);
  // One step back from the list of visits reaches the home screen, so the survey isn't left in the
  // browser's history.
  await web.goBack();
  await expect(findHome(web)).toBeVisible();
});
