import { metrics } from "app/core/theme/metrics";

const { normalize } = metrics;

export const fontSize = {
  tiny: normalize(8.5),
  tinyBigger: normalize(10),
  tinyExtra: normalize(11),
  smallerMinus: normalize(12),
  smaller: normalize(13),
  small: normalize(14),
  medium: normalize(15),
  regular: normalize(16),
  smallSection: normalize(18),
  mediumSection: normalize(20),
  section: normalize(22),
  biggerSection: normalize(24),
  big: normalize(30),
  huge: normalize(37),
};
