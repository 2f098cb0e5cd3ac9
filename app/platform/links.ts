import { Linking } from "react-native";
import { isAllowedAddress } from "app/platform/allowedAddress";

/** Answers whether the system has taken the address over. */
export const openAddress = async (address: string): Promise<boolean> => {
  if (!isAllowedAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
};
