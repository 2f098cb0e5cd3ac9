import { useState } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";
import { useIsScreenSeen } from "app/components/screen/useIsScreenSeen";
import { color } from "app/core/theme/color";

type PullToRefreshProps = Omit<RefreshControlProps, "refreshing" | "onRefresh"> & {
  /** Unless told otherwise it shows until the promise of `onRefresh` has ended. */
  refreshing?: boolean;
  onRefresh: () => unknown;
};

/** For the `refreshControl` of whatever scrolls. */
export const PullToRefresh = ({ refreshing, onRefresh, ...rest }: PullToRefreshProps) => {
  const [isPulled, setIsPulled] = useState(false);
  const [isLeft, setIsLeft] = useState(false);
  const isScreenSeen = useIsScreenSeen();
  const isRefreshing = refreshing ?? isPulled;
  // An iPhone's sign would stand still for good once another screen has covered it.
  const hasLeft = isRefreshing && (isLeft || !isScreenSeen);
  if (hasLeft !== isLeft) setIsLeft(hasLeft);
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
      refreshing={isRefreshing && !hasLeft}
      onRefresh={pull}
    />
  );
};
