import { observer } from "mobx-react-lite";
import { useState } from "react";
import { toAddressFields, toTerritory } from "app/account/address/addressFields";
import { Button } from "app/components/buttons/Button";
import { Checkbox } from "app/components/choices/Checkbox";
import { FormAddress } from "app/components/fields/FormAddress";
import { Icon } from "app/components/media/Icon";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Text } from "app/components/texts/Text";
import type { Territory } from "app/core/entities/account";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type AddressStepProps = {
  /** What is known of it so far. */
  territory?: Territory;
  onDone: (territory: Territory) => void;
};

/** Asks for an address, which may be that of the signed-in parent. */
export const AddressStep = observer(function AddressStep({ territory, onDone }: AddressStepProps) {
  const { authStore, modalStore } = useStores().stores;
  const { user } = authStore;
  const form = useAppForm({ defaultValues: toAddressFields(territory) });
  const [isCopyParentAddressChecked, setIsCopyParentAddressChecked] = useState(false);

  const handleToggleCopyParentAddress = (isChecked: boolean) => {
    setIsCopyParentAddressChecked(isChecked);
    form.reset(toAddressFields(isChecked ? user?.territory : undefined));
  };
  const goOn = form.handleSubmit((fields) => onDone(toTerritory(fields)));
  return (
    <>
      <HeaderSection icon={Icons.HOME} titleTx="details.homeAddress">
        <Icon
          icon={Icons.INFO}
          size={20}
          style={{ tintColor: color.secondary }}
          accessibilityLabel={translate("editUserData.whyAddress")}
          onPress={() => modalStore.openSimpleInfoModal("editUserData.info")}
        />
      </HeaderSection>
      {isUserAddressComplete(user) && (
        <Checkbox
          tx="settings.addressSameAsParent"
          multiline
          value={isCopyParentAddressChecked}
          onToggle={handleToggleCopyParentAddress}
        />
      )}
      <FormAddress form={form} isCopyParentAddressChecked />
      <Text preset="small" tx="common.legendObligatory" style={{ color: color.error }} />
      <Button preset="secondary" tx="common.next" onPress={() => goOn()} />
    </>
  );
});
