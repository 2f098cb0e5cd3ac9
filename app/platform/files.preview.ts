import { toPlainFileName } from "app/platform/fileContent";
import * as browser from "app/platform/files.web";
import { MMKVStorage } from "app/platform/storage";

type Files = typeof import("./files");

const SAVED_NAMES_KEY = "device.downloads";

const getSavedNames = (): string[] => JSON.parse(MMKVStorage.getString(SAVED_NAMES_KEY) ?? "[]");

/** The browser saves the file; the simulated phone remembers that its folder has one of that name. */
export const saveToDownloads: Files["saveToDownloads"] = async (file) => {
  const isSaved = await browser.downloadFile(file);
  const names = new Set(getSavedNames()).add(toPlainFileName(file.name));
  if (isSaved) MMKVStorage.set(SAVED_NAMES_KEY, JSON.stringify([...names]));
  return isSaved;
};

export const isInDownloads: Files["isInDownloads"] = async (name) => getSavedNames().includes(toPlainFileName(name));

export const { fetchAsBase64, shareFile } = browser;
export const downloadFile: Files["downloadFile"] = async () => false;
