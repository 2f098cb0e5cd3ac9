import { trackEvent } from "app/core/analytics";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { displacedBy, LISTS } from "app/search/filters/rules";

/** A town or a facility that doesn't go with what else is chosen can take the place of that. */
export const offerChange = (
  { filterStore, modalStore }: RootStore["stores"],
  badge: FilterBadge,
  kind: "location" | "facilities",
  /** The slots are shown below, so their number won't do. */
  isOverSlots = false,
) => {
  const change = () => {
    trackEvent("filters_press", { type: kind });
    const search = isOverSlots ? filterStore.findSlots : filterStore.countSlots;
    filterStore.replace({ ...displacedBy(kind), [kind]: [badge] }, search);
  };
  // It may have been given up while the lists were still on their way.
  if (LISTS[kind].displaces.every((other) => filterStore.isAnyOf(other))) return change();
  const subject = kind === Filters.LOCATION ? "thatLocationIsNotAvailable" : "thatFacilityIsNotAvailable";
  modalStore.openAlert({
    title: badge.title,
    description: translate(`search.${subject}_${filterStore.isAnyOf(Filters.PERSONNEL) ? 2 : 1}`),
    icon: Icons.WELCOME,
    size: 219,
    buttons: [
      { title: translate("search.change"), onPress: () => modalStore.hideThen(change) },
      { title: translate("search.dontChange"), preset: "border" },
    ],
  });
};
