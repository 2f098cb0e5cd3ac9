import { getNetworkStateAsync } from "expo-network";

/** Nobody is kept from signing in by a phone that can't tell. */
export const isConnected = async (): Promise<boolean> => {
  try {
    return (await getNetworkStateAsync()).isConnected !== false;
  } catch {
    return true;
  }
};
