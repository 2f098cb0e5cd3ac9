import type { Page } from "@playwright/test";
import { expect, expectNoBarriers, test } from "./journey";

const expectGoodStart = async (page: Page) => {
  const problems: string[] = [];
  page.on("pageerror", (error) => problems.push(error.message));
  page.on("console", (message) => message.type() === "error" && problems.push(message.text()));
  await page.reload();
  await expect(page.getByRole("heading", { name: "Strefie Pacjenta" })).toBeVisible();
  await expectNoBarriers(page);
  expect(problems).toEqual([]);
};

test("the phone app greets its visitor without a problem", ({ phone }) => expectGoodStart(phone));
test("the web version greets its visitor without a problem", ({ web }) => expectGoodStart(web));
