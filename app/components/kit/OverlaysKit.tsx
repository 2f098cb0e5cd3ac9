import { useRef } from "react";
import { View } from "react-native";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/BottomSheetModal";
import { Button } from "app/components/Button";
import { Text } from "app/components/Text";
import { useStores } from "app/core/useStores";

export const OverlaysKit = () => {
  const { modalStore } = useStores().stores;
  const sheet = useRef<BottomSheetModalHandle>(null);
  return (
    <View style={{ gap: 16 }}>
      <Button text="Alert" onPress={modalStore.openUnknownErrorModal} />
      <Button text="Arkusz" onPress={() => sheet.current?.present()} />
      <BottomSheetModal ref={sheet} snapPoints={["50%", "75%"]} label="Arkusz">
        <Text text="Treść arkusza" />
        <Button text="W arkuszu" />
      </BottomSheetModal>
    </View>
  );
};
