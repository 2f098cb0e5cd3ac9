import { useWindowDimensions } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** The services couldn't be loaded. In their row nothing else sets a width. */
export const NoServices = () => {
  const { getServices } = useStores().stores.filterStore;
  const { width } = useWindowDimensions();
  return <FailedLoad tx="search.serviceUnavailable" style={{ width: width - 2 * spacing.s }} onRetry={getServices} />;
};
