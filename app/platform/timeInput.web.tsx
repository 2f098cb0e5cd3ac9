import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";

/** Browsers have a field for this. While it is being filled in it has no time to tell. */
export const TimeInput: typeof import("./timeInput").TimeInput = ({ label, time, onChange, style }) => (
  <input
    type="time"
    aria-label={label}
    value={time}
    style={{ border: 0, background: "none", ...(StyleSheet.flatten(style) as CSSProperties) }}
    onChange={({ target }) => target.value && onChange(target.value)}
  />
);
