import { toBase64 } from "app/platform/browser/base64";
import { startDownload } from "app/platform/browser/startDownload";
import { type FileToSave, toPlainFileName } from "app/platform/fileContent";

type Files = typeof import("./files");

const fetchContent = async (address: string, options?: RequestInit) => {
  const response = await fetch(address, { ...options, cache: "no-store" });
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`);
  return response.blob();
};

const getContent = ({ mimeType = "application/octet-stream", base64, url = "" }: FileToSave) =>
  fetchContent(base64 ? `data:${mimeType};base64,${base64}` : url);

export const downloadFile: Files["downloadFile"] = async (file) => {
  try {
    startDownload(await getContent(file), toPlainFileName(file.name));
    return true;
  } catch {
    return false;
  }
};

export const fetchAsBase64: Files["fetchAsBase64"] = (address, options) =>
  fetchContent(address, options)
    .then(toBase64)
    .catch(() => null);

/** A browser has one way to hand a file over: its download. */
export const shareFile: Files["shareFile"] = (file) => downloadFile(file);
export const saveToDownloads: Files["saveToDownloads"] = (file) => downloadFile(file);
export const isInDownloads: Files["isInDownloads"] = async () => false;
