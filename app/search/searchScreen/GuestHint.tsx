import { TextHint } from "app/components/texts/TextHint";
import { CreateAccountByGuestPath } from "app/core/enums";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Tells guests what they miss. */
export const GuestHint = () => {
  const { setCreateAccountByGuestPath, setGuestAccount } = useStores().stores.authStore;
  const leaveTo = (place: "registration" | "signIn") => () => {
    setCreateAccountByGuestPath(CreateAccountByGuestPath.FILTERS_SCREEN);
    setGuestAccount(false, place === "registration", place === "signIn");
  };
  return (
    <TextHint
      iconOnTop
      textPreset="medium"
      title={translate("guest.filters")}
      buttonTx="guest.createAccount"
      onPressButton={leaveTo("registration")}
      secondaryButtonTx="guest.signIn"
      onPressSecondaryButton={leaveTo("signIn")}
    />
  );
};
