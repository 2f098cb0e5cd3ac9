/*
 * Draws the search field with the choices that narrow the services: an offer, a method and, once a
 * method is selected, a group. It holds no state of its own: values are read from the local store
 * and changes go back to its select methods, after which the observer draws again.
 */
import { observer } from "mobx-react-lite";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { translate } from "app/core/translate";
import { ServiceSearchHeader } from "app/search/components/ServiceSearchHeader";
import type { FiltersSearchServicesLocalStore } from "app/search/pickers/FiltersSearchServicesLocalStore";
import { FILTER_SERVICES_TYPES, type ServiceOffer, serviceMethods } from "app/search/pickers/serviceKinds";

/**
 * The offer's id becomes part of the text key, so a new offer needs a "search." text of its own.
 * The result is a fresh copy and can't be compared by reference.
 */
const withLabel = (offer: ServiceOffer) => ({ ...offer, label: translate(`search.${offer.id}`) });

/**
 * Null means that nothing is selected, as 0 would mark the first segment: in ["a", "b"], "b" gives
 * 1 and undefined gives null. An item that isn't in the list gives -1. The comma in <Item,> keeps
 * TSX from reading a tag.
 */
const indexIn = <Item,>(items: readonly Item[], item?: Item) => (item === undefined ? null : items.indexOf(item));

/** What the patient looks for among the services. */
export const FiltersSearchServicesScreenHeader = observer(function FiltersSearchServicesScreenHeader({
  local,
}: {
  local: FiltersSearchServicesLocalStore;
}) {
  const { groups, selectedServiceGroup, selectedServiceMethod, typed } = local;
  return (
    <ServiceSearchHeader typed={typed}>
      <ListDropdown
        titleTx="modalList.offer"
        list={FILTER_SERVICES_TYPES.map(withLabel)}
        value={withLabel(local.selectedFiltersServiceType)}
        onChange={local.selectOffer}
      />
      <SegmentedControl
        values={serviceMethods}
        selectedIndex={indexIn(serviceMethods, selectedServiceMethod)}
        onChange={({ nativeEvent }) => local.selectMethod(serviceMethods[nativeEvent.selectedSegmentIndex])}
      />
      {selectedServiceMethod && (
        <SegmentedControl
          gridMode
          values={groups}
          selectedIndex={indexIn(groups, selectedServiceGroup)}
          onChange={({ nativeEvent }) => local.selectGroup(groups[nativeEvent.selectedSegmentIndex])}
        />
      )}
    </ServiceSearchHeader>
  );
});
