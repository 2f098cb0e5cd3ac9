import { TextHint } from "app/components/texts/TextHint";
import { openBesides } from "app/core/navigation/navigationService";
import type { ForWhom } from "app/core/navigation/RouteParams";
import { translate } from "app/core/translate";

/** Which drugs can be ordered without a visit, and the way to a visit for the others. */
export const DrugOrderHint = ({ accountId }: ForWhom) => (
  <TextHint
    iconOnTop
    title={translate("drugOrder.orderHint")}
    linkText={translate("drugOrder.makeNewBooking")}
    showMoreText={translate("drugOrder.orderHintShowMore")}
    onPressLink={() => openBesides("FiltersSearch", { accountId })}
  />
);
