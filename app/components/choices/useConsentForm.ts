import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import type { ConsentAnswer, ConsentType } from "app/core/entities/account";
import { useAppForm } from "app/core/helpers/useAppForm";
import type { TxKey } from "app/core/translate";

type ConsentTicks = Record<string, boolean>;

/** What has to be ticked to go on. The backend wants none of it. */
export type Confirmation = { name: string; tx: TxKey; longTx?: TxKey };

const isMaster = ({ type }: ConsentType) => type === "MASTER";
const isChannel = ({ type }: ConsentType) => type === "CHANNEL";

/**
 * A tick for each consent, under its id, and for each further confirmation. The ways of being contacted depend on the
 * consent to be contacted at all: without it they are neither shown nor given.
 */
export const useConsentForm = (consents: ConsentType[], confirmations: Confirmation[] = []) => {
  const { control, formState, getValues, handleSubmit, setValue } = useAppForm<ConsentTicks>({
    defaultValues: Object.fromEntries([
      ...confirmations.map(({ name }) => [name, false]),
      ...consents.map(({ id, agree }) => [id, Boolean(agree)]),
    ]),
  });
  const ticks = useWatch({ control }) as ConsentTicks;
  const isMasterTicked = consents.some((consent) => isMaster(consent) && ticks[consent.id]);

  useEffect(() => {
    if (isMasterTicked) return;
    for (const { id } of consents.filter(isChannel)) setValue(String(id), false);
  }, [consents, isMasterTicked, setValue]);

  const names = Object.keys(getValues());
  return {
    control,
    handleSubmit,
    confirmations,
    isChanged: formState.isDirty,
    shownConsents: consents.filter((consent) => isMaster(consent) || isMasterTicked),
    areAllTicked: names.length > 0 && names.every((name) => ticks[name]),
    tickAll: (value: boolean) => {
      for (const name of names) setValue(name, value, { shouldDirty: true, shouldValidate: value });
    },
    /** In the order of their ids, as the backend takes them. */
    toAnswers: (given: ConsentTicks): ConsentAnswer[] =>
      consents.map(({ id }) => ({ id, agree: Boolean(given[id]) })).sort((one, other) => one.id - other.id),
  };
};
