import { AlertModal } from "app/components/modals/AlertModal";
import { CancelBookingModal } from "app/components/modals/CancelBookingModal";
import { DrugReorderModal } from "app/components/modals/DrugReorderModal";
import { LoadingModal } from "app/components/modals/LoadingModal";
import { NotificationModal } from "app/components/modals/NotificationModal";
import { ProgressModal } from "app/components/modals/ProgressModal";
import { UpdateVersionModal } from "app/components/modals/UpdateVersionModal";

/** The overlays that any part of the app can open, through the stores. */
export const Modals = () => (
  <>
    <LoadingModal />
    <AlertModal />
    <CancelBookingModal />
    <NotificationModal />
    <ProgressModal />
    <DrugReorderModal />
    <UpdateVersionModal />
  </>
);
