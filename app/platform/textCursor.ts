import type { TextInputChangeEvent, TextInputInstance } from "react-native";

/** Where the cursor stands after a change of the text, if the field tells. */
export const readCursor = ({ nativeEvent }: TextInputChangeEvent): number | undefined => nativeEvent.selection?.start;

export const placeCursor = (input: TextInputInstance | null, position: number) =>
  input?.setSelection(position, position);
