import { chooseLocale, type TxKey, translate } from "app/core/translate";

test.each([
  ["common.version", { version: "2.10.0" }, "Wersja: 2.10.0"],
  ["settings.authorizedPersonsSection.authorizedPersonLabel", { personNumber: 2 }, "Osoba 2"],
  ["video.photoGallery.of", { currentIndex: 0, imagesDataLength: 3 }, "0 z 3"],
  ["common.version", { version: "$&" }, "Wersja: $&"],
  ["common.version", undefined, "Wersja: "],
  ["search.facilities", false, "Oddział"],
  ["schedule.price", undefined, "Cena: "],
] as const)("fills the text of %s with %p", (key, options, text) => {
  expect(translate(key, options)).toBe(text);
});

test.each(["drugOrder.badgeInfo.lost", "common.constructor", "common.ok.length", "nothing"])(
  "a key that the table lacks gives an empty text: %s",
  (key) => expect(translate(key as TxKey)).toBe(""),
);

test("a text that is asked for before it has come shows its key", () => {
  jest.isolateModules(() => {
    const early = require("app/core/translate");
    expect([early.translate("common.ok"), early.translate("bookings.all")]).toEqual(["Ok", "bookings.all"]);
  });
});

test("gives whole lists and groups in the table's order", () => {
  expect(translate(undefined)).toBe("");
  expect(translate("months")).toHaveLength(12);
  expect(translate("weekdays")[0]).toBe("Niedziela");
  expect(Object.keys(translate("settings.termsToDownload"))).toEqual([
    "informationObligationForPatient",
    "privacyPolicy",
    "zelTerms",
  ]);
});

test.each([
  ["pl-PL", "pl-PL"],
  ["pl", "pl"],
  ["pl-DE", "pl"],
  ["en-US", "pl-PL"],
  ["PL-pl", "pl-PL"],
  [undefined, "pl-PL"],
])("a phone set to %s reads the table %s", (languageTag, locale) => {
  expect(chooseLocale([{ languageTag }, { languageTag: "pl" }])).toBe(locale);
});

test.each([
  [[], false],
  [[{ languageTag: "ar", textDirection: "rtl" }], true],
  [[{ languageTag: "pl" }, { languageTag: "ar", textDirection: "rtl" }], false],
])("mirrors the app only for a first language written from right to left: %j", (locales, isMirrored) => {
  jest.isolateModules(() => {
    jest.doMock("app/platform/locale", () => ({ getPreferredLocales: () => locales }));
    const { I18nManager } = require("react-native");
    const switches = [jest.spyOn(I18nManager, "allowRTL"), jest.spyOn(I18nManager, "forceRTL")];
    expect(require("app/core/translate").isRTL).toBe(isMirrored);
    for (const set of switches) expect(set).toHaveBeenLastCalledWith(isMirrored);
  });
});
