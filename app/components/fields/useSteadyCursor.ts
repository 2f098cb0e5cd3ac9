import { type RefObject, useLayoutEffect, useState } from "react";
import type { TextInputChangeEvent, TextInputInstance } from "react-native";
import { placeCursor, readCursor } from "app/platform/textCursor";

type Edit = { text: string; cursor?: number };

/** Behind as many digits of the shown text as it had before it in the typed one. */
export const findCursor = ({ text, cursor = text.length }: Edit, shown: string) => {
  if (cursor === text.length) return shown.length;
  const digitsBefore = text.slice(0, cursor).replace(/\D/g, "").length;
  return new RegExp(`^(\\D*\\d){0,${digitsBefore}}`).exec(shown)?.[0].length ?? 0;
};

/**
 * Fields that group, cut or drop what is typed write it anew, and the cursor would jump to the end. One without a value
 * keeps its text to itself, just as it is typed.
 */
export const useSteadyCursor = (input: RefObject<TextInputInstance | null>, value?: string) => {
  const [edit, setEdit] = useState<Edit>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the patient's own changes have a cursor to keep.
  useLayoutEffect(() => {
    if (edit && value !== undefined && edit.text !== value) placeCursor(input.current, findCursor(edit, value));
  }, [edit]);
  return (event: TextInputChangeEvent) => setEdit({ text: event.nativeEvent.text, cursor: readCursor(event) });
};
