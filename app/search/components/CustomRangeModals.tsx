/*
 * Shows the calendar or the time dialog, whichever `kind` names, and turns what the patient enters
 * into a filter badge. The badge goes into the applied choice or, in the popup, into its copy, and
 * then to `onChoose`. Either way out calls `onClose` first; only giving up goes on to `onCancel`.
 */
import { observer } from "mobx-react-lite";
import { CalendarModal } from "app/components/modals/CalendarModal";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { areEqual } from "app/core/helpers/json";
import { useStores } from "app/core/useStores";
import { TimeModal } from "app/search/components/TimeModal";
import { CUSTOM_DATE_FILTER_ID } from "app/search/filters/daysAndHours";

type CustomRangeModalsProps = {
  /** The dialog that is open. */
  kind?: "date" | "time";
  onClose: () => void;
  /** After the dialog has been given up. */
  onCancel?: () => void;
  onChoose: (badge: FilterBadge, kind: "date" | "time") => void;
  /** In the popup over the slots, which changes a copy. */
  inPopup?: boolean;
};

/**
 * The first badge marked `customType` fills the dialog in again; without one it gets undefined.
 */
const findCustom = (badges: FilterBadge[]) => badges.find(({ customType }) => customType);

/** Ask the patient for days or hours that the search doesn't offer by itself. */
export const CustomRangeModals = observer(function CustomRangeModals({
  kind,
  onClose,
  onCancel,
  onChoose,
  inPopup,
}: CustomRangeModalsProps) {
  const { filterStore } = useStores().stores;
  const { date, time } = (inPopup ? filterStore.preChoice : filterStore.choice).lists;

  const choose = (badge: FilterBadge, chosenKind: "date" | "time") => {
    onClose();
    onChoose(badge, chosenKind);
  };
  const cancel = () => {
    onClose();
    onCancel?.();
  };
  const chooseTime = (badge: FilterBadge) => {
    // Hours that equal an offered range add no second badge: the listed one is passed on instead,
    // with its own id.
    const offered = time.find(({ timeRange }) => areEqual(timeRange, badge.timeRange));
    if (!offered) filterStore.addCustomTimeFilter(badge, inPopup);
    choose(offered ?? badge, Filters.TIME);
  };
  return (
    <>
      <CalendarModal
        show={kind === Filters.DATE}
        calendarItem={findCustom(date)}
        onPressCancel={cancel}
        onPressSubmit={(range) => {
          // The id is the same for whatever range is picked, and `customType` is what lets
          // `findCustom` find this badge when the calendar opens again.
          const badge = { ...range, id: CUSTOM_DATE_FILTER_ID, customType: true, filterName: Filters.DATE };
          filterStore.addCustomDateFilter(badge, inPopup);
          choose(badge, Filters.DATE);
        }}
      />
      <TimeModal
        show={kind === Filters.TIME}
        customTimeFilter={findCustom(time)}
        onPressCancel={cancel}
        onPressSubmit={chooseTime}
      />
    </>
  );
});
