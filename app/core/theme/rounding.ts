export const rounding = { none: 0, xxxs: 5, xxs: 10, xs: 15, s: 20, l: 30, xxxl: 90 } as const;
