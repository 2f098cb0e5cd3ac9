import { useState } from "react";
import { VisitRow } from "app/booking/confirmation/VisitRow";
import { PhoneChangedNote } from "app/components/visits/PhoneChangedNote";
import { PhoneEditor } from "app/components/visits/PhoneEditor";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";

export type ContactPhoneProps = {
  phone: string;
  setTemporaryPhone: (phone: string) => void;
  /** The number is being changed. */
  changePhoneVisibility: boolean;
  setChangePhoneVisibility: (value: boolean) => void;
};

/** Where the doctor calls for this visit. */
export const ContactPhone = ({
  phone,
  setTemporaryPhone,
  changePhoneVisibility,
  setChangePhoneVisibility,
}: ContactPhoneProps) => {
  const [isPhoneChanged, setIsPhoneChanged] = useState(false);

  const save = (typed: string) => {
    setChangePhoneVisibility(false);
    setIsPhoneChanged(typed !== phone);
    setTemporaryPhone(typed);
  };
  const change = () => {
    setIsPhoneChanged(false);
    setChangePhoneVisibility(true);
  };
  return (
    <VisitRow
      icon={Icons.MEDICAL_CASE}
      labelTx="schedule.numberToCall"
      value={changePhoneVisibility ? "" : showPhoneNumber(phone)}
      link={changePhoneVisibility ? undefined : { tx: "common.changeNumber", onPress: change }}
    >
      {changePhoneVisibility && <PhoneEditor phone={phone} autoFocus={phone !== ""} onSave={save} />}
      {isPhoneChanged && <PhoneChangedNote />}
    </VisitRow>
  );
};
