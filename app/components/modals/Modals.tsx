import { AlertModal } from "app/components/modals/AlertModal";
import { LoadingModal } from "app/components/modals/LoadingModal";
import { UpdateVersionModal } from "app/components/modals/UpdateVersionModal";

/** The overlays that any part of the app can open, through the stores. */
export const Modals = () => (
  <>
    <LoadingModal />
    <AlertModal />
    <UpdateVersionModal />
  </>
);
