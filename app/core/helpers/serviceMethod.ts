import type { Service } from "app/core/entities/search";
import { ConsultationGroupValue, STATIONARY_GROUPS_FOR_DISPLAY_ITEMS } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { translate } from "app/core/translate";

/** Tells a service from the other items of the visit search. */
export const isService = (item: object): item is Service => "serviceMethod" in item;

/** The doctor calls; there is no place to come to. */
export const isRemoteService = ({ serviceGroup }: Pick<Partial<Service>, "serviceGroup">) =>
  serviceGroup === ConsultationGroupValue.Call || serviceGroup === ConsultationGroupValue.VideoCall;

export const translateServiceMethod = (serviceGroup?: string) => {
  if (serviceGroup && STATIONARY_GROUPS_FOR_DISPLAY_ITEMS.includes(serviceGroup)) {
    return translate("search.visitStationaryDescription");
  }
  if (serviceGroup === ConsultationGroupValue.Call) return translate("search.phoneConsultation");
  if (serviceGroup === ConsultationGroupValue.VideoCall) return translate("search.videoConsultation");
  return "";
};

/** Visits at a facility have no icon. */
export const matchIconToServiceMethod = (serviceGroup?: string) => {
  if (serviceGroup === ConsultationGroupValue.Call) return Icons.CALL;
  if (serviceGroup === ConsultationGroupValue.VideoCall) return Icons.WIDEO;
  return undefined;
};
