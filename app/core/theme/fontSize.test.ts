/** Loads the theme as the app does at its start on a device with this screen. */
const loadFontSizes = (width: number, height: number, density: number, isWeb = false) => {
  jest.resetModules();
  jest.doMock("app/platform/flags", () => ({ isWeb, isAndroid: !isWeb, isIOS: false }));
  const { Dimensions, PixelRatio } = require("react-native");
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height, scale: density, fontScale: 1 });
  jest.spyOn(PixelRatio, "get").mockReturnValue(density);
  const { fontSize } = require("app/core/theme/fontSize") as typeof import("app/core/theme/fontSize");
  return [fontSize.tiny, fontSize.regular, fontSize.huge];
};

test.each([
  ["small phone", [360, 780, 3], [7, 14, 35]],
  ["small phone held sideways", [780, 360, 3], [7, 14, 35]],
  ["reference phone", [375, 812, 2], [8, 15, 36]],
  ["large phone", [414, 896, 3], [9, 17, 40]],
] as const)("text fits a %s", (_, [width, height, density], expected) => {
  expect(loadFontSizes(width, height, density)).toEqual(expected);
});

test("a desktop screen doesn't blow up the text of the web version", () => {
  expect(loadFontSizes(1920, 1080, 1, true)).toEqual([8, 15, 36]);
});
