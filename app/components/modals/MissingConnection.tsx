import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { isConnected } from "app/platform/network";

/** Beside a failure: who is told to try again later has to know what to wait for. */
export const MissingConnection = () => {
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    isConnected().then((isThere) => setIsMissing(!isThere));
  }, []);
  return isMissing && <Text preset="longDescription" tx="alerts.noConnection" style={styles.note} />;
};

const styles = StyleSheet.create({ note: { textAlign: "center", paddingTop: spacing.xs } });
