import { color } from "app/core/theme/color";

test.each(["#8d95a1", "8d95a1"])("makes %s translucent", (hex) => {
  expect(color.transparentHex({ hex, alpha: 0.6 })).toBe("rgba(141, 149, 161, 0.6)");
});
