import { askOnDevice } from "app/platform/simulated/systemDialog";

export const showSystemAlert: typeof import("./systemAlert").showSystemAlert = async (
  title,
  message,
  buttons = [{ text: "OK" }],
) => {
  const answer = await askOnDevice({ title, text: message, buttons: buttons.map(({ text }) => text) });
  buttons.find(({ text }) => text === answer)?.onPress?.();
};
