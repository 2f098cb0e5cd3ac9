import { TextHint } from "app/components/texts/TextHint";
import { navigate } from "app/core/navigation/navigationService";
import type { ForWhom } from "app/core/navigation/RouteParams";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Which drugs can be ordered without a visit, and the way to a visit for the others. */
export const DrugOrderHint = ({ accountId }: ForWhom) => {
  const { filterStore } = useStores().stores;
  const book = () => {
    filterStore.clearFilters();
    navigate("FiltersSearch", { accountId });
  };
  return (
    <TextHint
      iconOnTop
      title={translate("drugOrder.orderHint")}
      linkText={translate("drugOrder.makeNewBooking")}
      showMoreText={translate("drugOrder.orderHintShowMore")}
      onPressLink={book}
    />
  );
};
