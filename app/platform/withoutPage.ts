import type { ShownApp } from "app/platform/pageTypes";

/** Only the web version is a page of a browser; an app has no address and can't give way to another page. */
export const getPageAddress = (): string | null => null;
export const getTabId = (): string => "";
export const getPageParameter = (_name: string): string | null => null;
export const getPagePerson = (): string | undefined => undefined;
export const isReturn = (): boolean => true;
export const followApp = (_app: ShownApp): void => {};
export const clearPageAddress = (): void => {};
export const goToPage = (_address: string, _onReturn?: () => void): void => {};
export const askBeforeReload = (): (() => void) => () => {};
export const showPageText =
  (_html: string, _onReturn: () => void): (() => void) =>
  () => {};
