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
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type AddressStepProps = {
  /** What is known of it so far. */
  territory?: Territory;
  /** Whose address it may be as well, the signed-in parent's unless told otherwise. */
  relative?: { sameAddressTx: TxKey; territory?: Territory };
  /** Of its heading, as for every section. */
  level?: number;
  onDone: (territory: Territory) => void;
};

/** Asks for an address, which may be that of a relative. */
export const AddressStep = observer(function AddressStep({ territory, relative, level, onDone }: AddressStepProps) {
  const { authStore, modalStore } = useStores().stores;
  const { sameAddressTx, ...known } = relative ?? {
    sameAddressTx: "settings.addressSameAsParent",
    territory: authStore.user?.territory,
  };
  const form = useAppForm({ defaultValues: toAddressFields(territory) });
  const [isSame, setIsSame] = useState(false);

  const toggleSame = (isChecked: boolean) => {
    setIsSame(isChecked);
    form.reset(toAddressFields(isChecked ? known.territory : undefined));
  };
  const goOn = form.handleSubmit((fields) => onDone(toTerritory(fields)));
  return (
    <>
      <HeaderSection icon={Icons.HOME} titleTx="details.homeAddress" level={level}>
        <Icon
          icon={Icons.INFO}
          size={20}
          style={{ tintColor: color.secondary }}
          accessibilityLabel={translate("editUserData.whyAddress")}
          onPress={() => modalStore.openSimpleInfoModal("editUserData.info")}
        />
      </HeaderSection>
      {isUserAddressComplete(known) && <Checkbox tx={sameAddressTx} multiline value={isSame} onToggle={toggleSame} />}
      <FormAddress form={form} isCopyParentAddressChecked />
      <Text preset="small" tx="common.legendObligatory" style={{ color: color.error }} />
      <Button preset="secondary" tx="common.next" onPress={() => goOn()} />
    </>
  );
});
