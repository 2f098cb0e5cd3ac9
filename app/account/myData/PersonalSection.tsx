import { DataRow } from "app/account/myData/DataRow";
import { DataRows } from "app/account/myData/DataRows";
import { DataSection } from "app/account/myData/DataSection";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { Icons } from "app/core/icons/Icons";
import { useStores } from "app/core/useStores";

/** Who the patient is. Only the reception can change that. */
export const PersonalSection = ({ userToEdit }: { userToEdit: UserRecord }) => {
  const { modalStore } = useStores().stores;
  const birthDate = formatDate(userToEdit.birthDate, FormatDateType.DATE_WITH_DASHES_FORMAT);
  const explainName = () => {
    trackEvent("settings_edit_info_name");
    modalStore.openSimpleInfoModal("settings.nameInfo");
  };
  const explainPesel = () => {
    trackEvent("settings_edit_info_pesel");
    modalStore.openSimpleInfoModal("settings.peselInfo");
  };
  return (
    <DataSection icon={Icons.USER} tx="details.personalData">
      <DataRows>
        <DataRow labelTx="auth.firstName" text={userToEdit.firstName} onPressInfo={explainName} />
        <DataRow labelTx="auth.lastName" text={userToEdit.lastName} />
        <DataRow labelTx="details.birthDate" text={birthDate} />
        <DataRow labelTx="auth.pesel" text={userToEdit.pesel} onPressInfo={explainPesel} />
      </DataRows>
    </DataSection>
  );
};
