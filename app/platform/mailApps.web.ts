export const openMailApp: typeof import("./mailApps").openMailApp = async () => false;
