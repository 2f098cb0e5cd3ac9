import { TextHint } from "app/components/texts/TextHint";
import type { Booking } from "app/core/entities/booking";
import { checkIfStringIsHTML } from "app/core/helpers/texts";
import { translate } from "app/core/translate";

/** What to do before the visit. A formatted text needs a page of its own to be seen whole. */
export const VisitPreparation = ({ info = "" }: Pick<Booking["service"], "info">) => {
  const title = translate("bookings.prepareForYourVisit");
  if (info === "") return null;
  if (!checkIfStringIsHTML(info)) return <TextHint iconOnTop title={`${title}\n${info}`} />;
  return (
    <TextHint
      iconOnTop
      title={title}
      linkText={translate("bookings.checkHowToPrepare")}
      enableBottomSheetModal
      bottomModalTitle="bookings.prepareForYourVisit"
      bottomModalDescription={info}
    />
  );
};
