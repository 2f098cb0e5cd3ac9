import { useEffect } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";
import { useStores } from "app/core/useStores";

/** Whoever corrects what is being checked doesn't wait for the answer any more, and sends it again. */
export const useCorrections = <Fields extends FieldValues>({ watch }: Pick<UseFormReturn<Fields>, "watch">) => {
  const { wayIn } = useStores().stores.authStore;
  useEffect(() => {
    const subscription = watch(() => wayIn.giveUp());
    return () => subscription.unsubscribe();
  }, [watch, wayIn]);
};
