import { useEffect, useEffectEvent } from "react";
import { onBackFromWindow } from "app/platform/backButton";

/** A browser's back button closes what is open over the page, as a phone's does. What can't be closed stays. */
export const useBackFromWindow = (isOpen: boolean, close?: () => void) => {
  const press = useEffectEvent(() => close?.());
  useEffect(() => (isOpen ? onBackFromWindow(() => press()) : undefined), [isOpen]);
};
