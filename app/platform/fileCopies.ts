import { applicationId } from "expo-application";
import ReactNativeBlobUtil from "react-native-blob-util";

const { fs } = ReactNativeBlobUtil;

/** In the phone's cache: all that the app itself copies there for the system and for libraries. */
export const COPIES = "copies";

/** Where the pickers leave copies of what was picked. An iPhone first makes one of its own, beside the cache. */
const PICKED = ["ImagePicker", "DocumentPicker", `../../tmp/${applicationId}-Inbox`];

/** Where Android keeps pictures from the network, also those of a video visit's chat. */
const SEEN_PICTURES = "image_cache";

export const removeCopy = (path: string) => fs.unlink(`${fs.dirs.CacheDir}/${path}`).catch(() => undefined);

/** For the start: nothing that the last run has left is needed any more. */
export const removeAllCopies = () => Promise.all([COPIES, ...PICKED, SEEN_PICTURES].map(removeCopy));
