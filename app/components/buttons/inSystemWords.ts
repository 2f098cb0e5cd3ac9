import type { TouchableOpacityProps } from "react-native";
import { translate } from "app/core/translate";
import { isIOS } from "app/platform/flags";

/**
 * On iPhones React Native says some roles and states itself, in English. The system has words in the patient's language
 * for a switch and for what is selected; other states are told as values.
 */
export const inSystemWords = (props: TouchableOpacityProps): TouchableOpacityProps => {
  if (!isIOS) return props;
  const { "aria-busy": isBusy, "aria-checked": isChecked, "aria-expanded": isExpanded, ...rest } = props;
  const values = [
    isExpanded !== undefined && translate(isExpanded ? "common.expanded" : "common.collapsed"),
    isBusy && translate("common.busy"),
  ];
  const told = { ...rest, "aria-valuetext": values.filter(Boolean).join(", ") || undefined };
  if (rest.accessibilityRole === "radio")
    return { ...told, accessibilityRole: "button", "aria-selected": isChecked === true };
  const role = rest.accessibilityRole === "checkbox" ? "switch" : rest.accessibilityRole;
  return { ...told, accessibilityRole: role, "aria-checked": isChecked };
};
