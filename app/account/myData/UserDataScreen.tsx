import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect } from "react";
import { UserDataContent } from "app/account/myData/UserDataContent";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { Spinner } from "app/components/screen/Spinner";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The data of the signed-in patient or of a child. Opened by its address, it can only be the former. */
export const UserDataScreen = observer(function UserDataScreen({ route }: ScreenProps<"UserData">) {
  const { authStore, filterStore, myDataStore } = useStores().stores;
  const account = route.params?.account ?? authStore.user;
  const id = account?.id;
  const { userToEdit } = myDataStore;

  useEffect(() => {
    filterStore.clearFilters();
    return () => myDataStore.reset();
  }, [filterStore, myDataStore]);
  // The data of a child and the patient's own can be open one above the other.
  useFocusEffect(
    useCallback(() => {
      if (myDataStore.userId === id) return;
      myDataStore.reset();
      myDataStore.setUserToEdit({ id });
    }, [id, myDataStore]),
  );

  const renderContent = () => {
    // Every patient has a name, so without one the profile hasn't come.
    if (userToEdit?.firstName) return <UserDataContent key={userToEdit.id} userToEdit={userToEdit} />;
    const isMissing = authStore.isUserDataPackageReady && myDataStore.userId === id;
    return isMissing ? <FailedLoad tx="myData.failed" onRetry={authStore.profile.getMissingUserData} /> : <Spinner />;
  };
  return (
    <FeaturePage titleTx={account?.subAccount ? "settings.subaccountDataChild" : "myData.title"}>
      {renderContent()}
    </FeaturePage>
  );
});
