import { useEffect, useEffectEvent } from "react";
import { onBackFromWindow } from "app/platform/backButton";

/** A browser's back button closes what is open over the page, as a phone's does. */
export const useBackFromWindow = (isOpen: boolean, close?: () => void) => {
  const isClosable = isOpen && close !== undefined;
  const press = useEffectEvent(() => close?.());
  useEffect(() => (isClosable ? onBackFromWindow(() => press()) : undefined), [isClosable]);
};
