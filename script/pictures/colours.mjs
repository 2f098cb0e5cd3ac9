/** The app's palette, as far as the pictures use it. */
export const brown = "#941b17";
export const orange = "#fbbb21";
export const dark = "#252424";
export const grey = "#939AA4";
export const white = "#ffffff";
export const green = "#21c45f";
export const red = "#D90000";
export const cream = "#fdf3e0";
export const darkerPink = "#f5e6e6";
