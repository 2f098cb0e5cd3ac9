import { observer } from "mobx-react-lite";
import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { RecordListHeader } from "app/components/records/RecordListHeader";
import { TextHint } from "app/components/texts/TextHint";
import { translate } from "app/core/translate";
import {
  internalReferralTypes,
  myReferralsTypes,
  type ReferralsLocalStore,
} from "app/records/referrals/ReferralsLocalStore";

/** Says whose referrals are listed, and which. */
export const ReferralsHeader = observer(function ReferralsHeader({ local }: { local: ReferralsLocalStore }) {
  return (
    <RecordListHeader tabs={{ values: myReferralsTypes, index: local.typeIndex, onChange: local.setTypeIndex }}>
      {!local.isExternal && (
        <ListDropdownArchivedTypes
          titleTx="modalList.referral"
          list={internalReferralTypes}
          value={local.selectedArchivalType}
          onChange={local.setSelectedArchivalType}
        />
      )}
      {local.hintTx && <TextHint iconOnTop title={translate(local.hintTx)} />}
    </RecordListHeader>
  );
});
