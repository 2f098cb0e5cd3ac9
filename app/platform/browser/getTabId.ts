const TAB_KEY = "zel.tab";

/** Stays while pages of others take turns with the app in the tab. */
export const getTabId = () => {
  try {
    const id = window.sessionStorage.getItem(TAB_KEY) ?? crypto.randomUUID();
    window.sessionStorage.setItem(TAB_KEY, id);
    return id;
  } catch {
    return "";
  }
};
