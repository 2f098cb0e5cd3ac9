/*
 * Shows the payers for the chosen service, all at once rather than in a scrolling row. Until a
 * service is chosen, or when there are no payers to show, an empty placeholder stands in their
 * place.
 */
import { observer } from "mobx-react-lite";
import type { FilterBadge } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { useStores } from "app/core/useStores";
import { EmptyFiltersList } from "app/search/components/EmptyFiltersList";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { offerDeclaration } from "app/search/components/offerDeclaration";

export const FiltersListPayers = observer(function FiltersListPayers({ inPopup, ...press }: FiltersListProps) {
  const { stores } = useStores();
  const { filterStore, modalStore } = stores;
  // Runs for disabled badges only. The reason depends on the payer: `Fund.NFZ` leads to the
  // declaration only if `isPozRequired` is set, and `Fund.PRVPER` opens a simple message.
  const explain = ({ payerType, isPozRequired }: FilterBadge) => {
    if (payerType === Fund.NFZ && isPozRequired) offerDeclaration(stores);
    if (payerType === Fund.PRVPER) modalStore.openSimpleInfoModal("search.noPrvPer");
  };
  if (filterStore.selectedOf(Filters.SERVICES).length === 0 || filterStore.badgesOf(Filters.PAYERS).length === 0) {
    return <EmptyFiltersList title="search.payer" />;
  }
  return (
    <ListFilters
      {...press}
      isSpacious
      label="search.payer"
      filterArray={filterStore.badgesOf(Filters.PAYERS, inPopup)}
      onPressDisabled={explain}
    />
  );
});
