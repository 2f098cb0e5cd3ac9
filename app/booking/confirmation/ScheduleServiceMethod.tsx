import { ContactPhone, type ContactPhoneProps } from "app/booking/confirmation/ContactPhone";
import { VisitRow } from "app/booking/confirmation/VisitRow";
import { Text } from "app/components/texts/Text";
import type { Address, VisitFacility } from "app/core/entities/search";
import { ConsultationGroupValue, type ServiceGroup, STATIONARY_GROUPS_FOR_DISPLAY_ITEMS } from "app/core/enums";
import { isFacilityAddressFilled, localAddressText } from "app/core/helpers/addresses";
import { Icons } from "app/core/icons/Icons";
import { translate } from "app/core/translate";

type ScheduleServiceMethodProps = ContactPhoneProps & {
  serviceGroup?: ServiceGroup;
  facility?: Pick<VisitFacility, "name" | "address">;
};

const addressText = (address: Address) =>
  isFacilityAddressFilled(address)
    ? `${address.city} ${address.street} ${localAddressText(address.local1, address.local2)}`
    : translate("error.noAddress");

/** Where the patient comes to, or on which number the doctor calls. */
export const ScheduleServiceMethod = ({ serviceGroup, facility, ...phone }: ScheduleServiceMethodProps) => {
  if (serviceGroup === ConsultationGroupValue.Call) return <ContactPhone {...phone} />;
  if (!facility || !serviceGroup || !STATIONARY_GROUPS_FOR_DISPLAY_ITEMS.includes(serviceGroup)) return null;
  return (
    <VisitRow icon={Icons.MEDICAL_CASE} labelTx="schedule.facility" value={facility.name}>
      <Text preset="smallGray" text={addressText(facility.address)} />
    </VisitRow>
  );
};
