import { observer } from "mobx-react-lite";
import { UserDataContent } from "app/account/myData/UserDataContent";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { FeaturePage } from "app/components/screen/FeaturePage";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The data of the signed-in patient or of a child. */
export const UserDataScreen = observer(function UserDataScreen({ route }: ScreenProps<"UserData">) {
  const { appStore, authStore } = useStores().stores;
  const childId = route.params?.childId;
  const person = authStore.findUser(childId ?? authStore.user?.id);

  return (
    <FeaturePage
      titleTx={childId === undefined ? "myData.title" : "settings.subaccountDataChild"}
      isSending={appStore.appLoading}
    >
      <MissingProfile tx="myData.failed" />
      {authStore.areRightsKnown &&
        (person ? <UserDataContent userToEdit={person} /> : <EmptyNotice tx="myData.childHasLeft" />)}
    </FeaturePage>
  );
});
