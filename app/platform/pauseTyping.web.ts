/** The field keeps the focus, so that whoever has to mend something can go on at once. */
export const pauseTyping: typeof import("./pauseTyping").pauseTyping = () => {
  const field = document.activeElement;
  const isTypedIn = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
  if (!isTypedIn || field.readOnly) return () => {};
  field.readOnly = true;
  return () => {
    field.readOnly = false;
  };
};
