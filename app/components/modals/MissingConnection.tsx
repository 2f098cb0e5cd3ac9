import { useEffect, useState } from "react";
import { Text } from "app/components/texts/Text";
import { isConnected } from "app/platform/network";

/** Beside a failure: who is told to try again later has to know what to wait for. */
export const MissingConnection = () => {
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    isConnected().then((isThere) => setIsMissing(!isThere));
  }, []);
  return isMissing && <Text preset="longDescription" tx="alerts.noConnection" style={{ textAlign: "center" }} />;
};
