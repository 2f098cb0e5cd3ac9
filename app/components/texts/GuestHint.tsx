import { TextHint } from "app/components/texts/TextHint";
import type { CreateAccountByGuestPath } from "app/core/enums";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type GuestHintProps = {
  tx: TxKey;
  /** The place from which they set out. */
  path: CreateAccountByGuestPath;
};

/** Tells guests what they miss, and leads to it. */
export const GuestHint = ({ tx, path }: GuestHintProps) => {
  const { setCreateAccountByGuestPath, setGuestAccount } = useStores().stores.authStore;
  const leaveTo = (place: "registration" | "signIn") => () => {
    setCreateAccountByGuestPath(path);
    setGuestAccount(false, place === "registration", place === "signIn");
  };
  return (
    <TextHint
      iconOnTop
      textPreset="medium"
      title={translate(tx)}
      buttonTx="guest.createAccount"
      onPressButton={leaveTo("registration")}
      secondaryButtonTx="guest.signIn"
      onPressSecondaryButton={leaveTo("signIn")}
    />
  );
};
