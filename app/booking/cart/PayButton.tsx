import type { ButtonProps } from "app/components/buttons/Button";
import { ButtonHint } from "app/components/buttons/ButtonHint";
import { LOADING_SIZE } from "app/core/constants";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";

type PayButtonProps = Pick<ButtonProps, "tx" | "disabled" | "isLoading" | "onPress"> & {
  /** At least one visit can be paid in this way. */
  isPossible: boolean;
  /** Tells why not, to those who ask. */
  hintTx: TxKey;
};

/** One of the two ways to pay for all that can be paid so. */
export const PayButton = ({ isPossible, hintTx, ...button }: PayButtonProps) => {
  const { modalStore } = useStores().stores;
  return (
    <ButtonHint
      {...button}
      loadingSize={LOADING_SIZE}
      onPressHint={isPossible ? undefined : () => modalStore.openSimpleInfoModal(hintTx)}
    />
  );
};
