import { type Ref, useImperativeHandle, useRef } from "react";
import type { TextInputInstance } from "react-native";

/** A handle to a text input for the component that draws it, handed on to its form and to the component's caller. */
export const useInputRef = (callers?: Ref<TextInputInstance>, forms?: Ref<TextInputInstance>) => {
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(callers, () => input.current as TextInputInstance, []);
  useImperativeHandle(forms, () => input.current as TextInputInstance, []);
  return input;
};
