import { observer } from "mobx-react-lite";
import { SimpleModal } from "app/components/modals/SimpleModal";
import { useStores } from "app/core/useStores";

/** Goes by itself, and some with a tap. */
export const NoticeModal = observer(function NoticeModal() {
  const { isVisibleNotice, notice, hideNotice } = useStores().stores.modalStore;
  return (
    <SimpleModal
      show={isVisibleNotice}
      tx={notice?.tx}
      text={notice?.text}
      onPressClose={notice?.isClosable ? hideNotice : undefined}
    />
  );
});
