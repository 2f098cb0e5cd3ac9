import { Linking } from "react-native";
import { isAllowedAddress } from "app/platform/allowedAddress";

/** An iPhone before iOS 17 can't read an address with blanks, as phone numbers are written with. */
const toPlainNumber = (address: string) => (/^tel:/i.test(address) ? address.replace(/\s/g, "") : address);

/** Answers whether the system has taken the address over. */
export const openAddress = async (address: string, isAllowed = isAllowedAddress): Promise<boolean> => {
  if (!isAllowed(address)) return false;
  try {
    await Linking.openURL(toPlainNumber(address));
    return true;
  } catch {
    return false;
  }
};
