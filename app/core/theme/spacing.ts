export const spacing = {
  none: 0,
  xxxxs: 1,
  xxxs: 4,
  xxs: 8,
  xs: 12,
  s: 16,
  ml: 20,
  l: 24,
  xl: 32,
  xlPlus: 40,
  xxl: 48,
  xxxl: 64,
} as const;
