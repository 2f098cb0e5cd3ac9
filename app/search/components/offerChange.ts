import { trackEvent } from "app/core/analytics";
import type { FilterBadge } from "app/core/entities/search";
import type { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { type TxKey, translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

type Conflict = {
  kind: "location" | "facilities";
  /** Already chosen, and not to be had together with the badge. */
  others: Filters[];
  descriptionTx: TxKey;
  /** The slots are shown below, so their number won't do. */
  isOverSlots?: boolean;
};

/** A place or a facility that doesn't go with what else is chosen can take the place of that. */
export const offerChange = (
  { filterStore, modalStore }: RootStore["stores"],
  badge: FilterBadge,
  { kind, others, descriptionTx, isOverSlots }: Conflict,
) => {
  const change = () => {
    trackEvent("filters_press", { type: kind });
    for (const other of others) filterStore.clearOneFilter(other);
    const badges = filterStore.choice.lists[kind].map((one) => ({
      ...one,
      isDisabled: false,
      isSelected: one.id === badge.id,
    }));
    filterStore.selectMultipleFilters(badges, kind, { scheduleCountOnly: !isOverSlots });
  };
  modalStore.openAlert({
    title: badge.title,
    description: translate(descriptionTx),
    icon: Icons.WELCOME,
    size: 219,
    buttons: [
      { title: translate("search.change"), onPress: () => modalStore.hideThen(change) },
      { title: translate("search.dontChange"), preset: "border" },
    ],
  });
};
