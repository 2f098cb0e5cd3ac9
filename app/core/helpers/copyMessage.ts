import { copyText } from "app/platform/clipboard";

export const copyMessage = async (text?: string) => {
  if (text) await copyText(text);
};
