import { observer } from "mobx-react-lite";
import { SimpleModal } from "app/components/modals/SimpleModal";
import { useStores } from "app/core/useStores";

/** Goes by itself, or with a tap. */
export const NoticeModal = observer(function NoticeModal() {
  const { isVisibleNotice, notice, setVisibleNotice } = useStores().stores.modalStore;
  return <SimpleModal show={isVisibleNotice} tx={notice} onPressClose={() => setVisibleNotice(false)} />;
});
