import { useState } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";
import { color } from "app/core/theme/color";

type PullToRefreshProps = Omit<RefreshControlProps, "refreshing" | "onRefresh"> & {
  /** Unless told otherwise it shows until the promise of `onRefresh` has ended. */
  refreshing?: boolean;
  onRefresh: () => unknown;
};

/** For the `refreshControl` of whatever scrolls. */
export const PullToRefresh = ({ refreshing, onRefresh, ...rest }: PullToRefreshProps) => {
  const [isPulled, setIsPulled] = useState(false);
  const pull = async () => {
    setIsPulled(true);
    try {
      await onRefresh();
    } finally {
      setIsPulled(false);
    }
  };
  return (
    <RefreshControl
      {...rest}
      tintColor={color.primary}
      colors={[color.primary]}
      refreshing={refreshing ?? isPulled}
      onRefresh={pull}
    />
  );
};
