import { uuid } from "expo";
import { shareAsync } from "expo-sharing";
import { when } from "mobx";
import { Share } from "react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import { getApiLevel } from "app/platform/deviceInfo";
import { type FileToSave, getDataContent, type RawRequest, toPlainFileName } from "app/platform/fileContent";
import { COPIES } from "app/platform/fileCopies";
import { isIOS } from "app/platform/flags";
import { requestStoragePermissions } from "app/platform/permissions";
import { coverApp, isAppCovered } from "app/platform/systemWindow";

const { fs, MediaCollection } = ReactNativeBlobUtil;

const FOLDER = `${fs.dirs.CacheDir}/${COPIES}`;

/** The share sheet's target may read the file long after the sheet has closed, so it goes with the next one. */
const SHARED_FOLDER = `${FOLDER}/shared`;

/** From Android 10 on, every app may put files into the Downloads folder without asking. */
const FIRST_API_LEVEL_WITH_OPEN_DOWNLOADS = 29;

/** Android itself replaces these signs in the Downloads folder, and the file has to be found there again. */
const toDownloadName = (name: string) => toPlainFileName(name).replace(/["*<>?|]/g, "_");

/** Puts the file where the phone's owner finds it, in Android's public Downloads folder. */
export const saveToDownloads = async ({
  name,
  mimeType,
  base64,
}: Required<Omit<FileToSave, "url">>): Promise<boolean> => {
  const plainName = toDownloadName(name);
  const path = `${FOLDER}/${plainName}`;
  try {
    if (getApiLevel() < FIRST_API_LEVEL_WITH_OPEN_DOWNLOADS) await requestStoragePermissions();
    await fs.writeFile(path, base64, "base64");
    await MediaCollection.copyToMediaStore({ name: plainName, parentFolder: "", mimeType }, "Download", path);
    return true;
  } catch {
    return false;
  } finally {
    await fs.unlink(path).catch(() => undefined);
  }
};

export const isInDownloads = (name: string): Promise<boolean> =>
  fs.exists(`${fs.dirs.LegacyDownloadDir}/${toDownloadName(name)}`).catch(() => false);

/** Fetches past the app's HTTP clients. Null when the server refuses or can't be reached. */
export const fetchAsBase64 = async (
  address: string,
  { method = "GET", headers, body }: RawRequest = {},
): Promise<string | null> => {
  try {
    const response = await ReactNativeBlobUtil.config({ path: `${FOLDER}/${uuid.v4()}` }).fetch(
      method,
      address,
      headers,
      body,
    );
    const isSuccess = response.info().status >= 200 && response.info().status < 300;
    const content = isSuccess ? await response.base64() : null;
    response.flush();
    return content;
  } catch {
    return null;
  }
};

/** The sheet doesn't answer whoever has chosen to print and then cancelled. */
const shareFromSheet = async (title: string, url: string) => {
  let isShared = false;
  const sharing = Share.share({ title, url }, { subject: title }).then(({ action }) => {
    isShared = action === Share.sharedAction;
  });
  coverApp(sharing).catch(() => undefined);
  await when(() => !isAppCovered());
  return isShared;
};

/** Opens the share sheet. Only iOS can tell whether something was chosen in it. */
export const shareFile = async ({
  name,
  title,
  mimeType,
  base64,
  url = "",
}: FileToSave & { title: string }): Promise<boolean> => {
  try {
    const content = base64 ?? getDataContent(url) ?? (await fetchAsBase64(url));
    if (!content) return false;
    await fs.unlink(SHARED_FOLDER).catch(() => undefined);
    const plainName = toPlainFileName(name);
    await fs.writeFile(`${SHARED_FOLDER}/${plainName}`, content, "base64");
    const address = `file://${SHARED_FOLDER}/${encodeURIComponent(plainName)}`;
    if (isIOS) return await shareFromSheet(title, address);
    await shareAsync(address, { dialogTitle: title, mimeType });
    return true;
  } catch {
    return false;
  }
};

/** A phone saves and shares; downloads of a page exist only in a browser. */
export const downloadFile = async (_file: FileToSave): Promise<boolean> => false;
