/** For what shows its focus in another way than by the browser's outline. Its "none" is missing from the types. */
export const noOutline = { outlineStyle: "none" as "solid" };
