import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Loading } from "app/components/screen/Loading";
import { useStores } from "app/core/useStores";

/** Keeps the room of a row of cards until they have come. */
export const BoardLoading = observer(function BoardLoading({ height }: { height: number }) {
  // The overlay over the whole app has a spinner of its own.
  const { appLoading } = useStores().stores.appStore;
  return (
    <View style={{ height }}>
      <Loading isLoading={!appLoading} />
    </View>
  );
});
