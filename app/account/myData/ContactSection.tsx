import { observer } from "mobx-react-lite";
import { DataRow } from "app/account/myData/DataRow";
import { DataRows } from "app/account/myData/DataRows";
import { DataSection } from "app/account/myData/DataSection";
import { PHONE_PREFIX } from "app/core/constants";
import type { UserRecord } from "app/core/entities/account";
import { Level } from "app/core/enums";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

type ContactSectionProps = { isEditing: boolean; userToEdit: UserRecord };

/** How to reach the patient. For a child that is the parent, who changes the data in their own account. */
export const ContactSection = observer(function ContactSection({ isEditing, userToEdit }: ContactSectionProps) {
  const { email, phone } = useStores().stores.authStore.user ?? {};
  const isChangeable = isEditing && !userToEdit.subAccount;
  const linkTo = (route: "UpdateEmail" | "UpdatePhoneNumber", value?: string) =>
    ({ tx: value ? "common.update" : "common.add", onPress: () => navigate(route) }) as const;
  return (
    <DataSection icon={Icons.USER} tx="details.contactData">
      <DataRows>
        <DataRow
          isLong
          labelTx="auth.email"
          text={email}
          link={isChangeable && userToEdit.level === Level.FULL ? linkTo("UpdateEmail", email) : undefined}
        />
        <DataRow
          isLong
          labelTx="details.contactNumber"
          text={phone ? `${PHONE_PREFIX} ${showPhoneNumber(phone)}` : undefined}
          link={isChangeable ? linkTo("UpdatePhoneNumber", phone) : undefined}
        />
      </DataRows>
    </DataSection>
  );
});
