import { createContext } from "react";

/** What the card around is about; empty outside of cards. */
export const CardName = createContext("");
