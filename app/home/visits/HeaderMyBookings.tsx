import { observer } from "mobx-react-lite";
import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { RecordListHeader } from "app/components/records/RecordListHeader";
import { TextHint } from "app/components/texts/TextHint";
import { translate } from "app/core/translate";
import type { HomeMyBookingLocalStore } from "app/home/visits/HomeMyBookingLocalStore";
import { bookingsArchivalTypes, myBookingsTypes } from "app/home/visits/myBookingsTypes";

type HeaderMyBookingsProps = {
  local: HomeMyBookingLocalStore;
  /** Past visits are only for accounts whose owner is known for certain. */
  isHistoryClosed: boolean;
};

/** Says whose visits are listed, and which. */
export const HeaderMyBookings = observer(function HeaderMyBookings({ local, isHistoryClosed }: HeaderMyBookingsProps) {
  return (
    <RecordListHeader tabs={{ values: myBookingsTypes, index: local.typeIndex, onChange: local.setTypeIndex }}>
      {!local.isUpcoming && (
        <ListDropdownArchivedTypes
          titleTx="modalList.booking"
          list={bookingsArchivalTypes}
          value={local.selectedArchivalType}
          onChange={local.setSelectedArchivalType}
        />
      )}
      {!local.isUpcoming && isHistoryClosed && <TextHint iconOnTop title={translate("error.completeUserDataInfo")} />}
    </RecordListHeader>
  );
});
