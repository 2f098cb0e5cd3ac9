import { startTransition, useOptimistic } from "react";
import { Checkbox, type CheckboxProps } from "app/components/choices/Checkbox";

type ShareCheckboxProps = Pick<CheckboxProps, "value"> & {
  /** Ends once the answer is there. */
  onShare: (isShared: boolean) => Promise<unknown>;
};

/** Whether the doctor sees a document. A press shows at once, and is taken back when it couldn't be carried out. */
export const ShareCheckbox = ({ value = false, onShare }: ShareCheckboxProps) => {
  const [shownValue, showValue] = useOptimistic(value);
  const toggle = (isShared: boolean) =>
    startTransition(async () => {
      showValue(isShared);
      await onShare(isShared);
    });
  return <Checkbox multiline tx="myDocuments.shareWithDoctor" value={shownValue} onToggle={toggle} />;
};
