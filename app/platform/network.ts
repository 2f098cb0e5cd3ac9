import { getNetworkStateAsync } from "expo-network";

export const isConnected = async (): Promise<boolean> => {
  try {
    return Boolean((await getNetworkStateAsync()).isConnected);
  } catch {
    return false;
  }
};
