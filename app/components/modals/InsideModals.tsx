import { CancelBookingModal } from "app/components/modals/CancelBookingModal";
import { DrugReorderModal } from "app/components/modals/DrugReorderModal";
import { NoticeModal } from "app/components/modals/NoticeModal";
import { NotificationModal } from "app/components/modals/NotificationModal";
import { ProgressModal } from "app/components/modals/ProgressModal";

/** Overlays like `Modals`, but only for those who are inside the app. */
export const InsideModals = () => (
  <>
    <CancelBookingModal />
    <ProgressModal />
    <DrugReorderModal />
    <NoticeModal />
    <NotificationModal />
  </>
);
