import { File } from "expo-file-system";

export const readBytes = (uri: string): Promise<Uint8Array> => new File(uri).bytes();
