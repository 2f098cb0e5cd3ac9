export const readFile: typeof import("./readFile").readFile = async (uri) => (await fetch(uri)).blob();
