import { observer } from "mobx-react-lite";
import { UserDataContent } from "app/account/myData/UserDataContent";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { Spinner } from "app/components/screen/Spinner";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The data of the signed-in patient or of a child. */
export const UserDataScreen = observer(function UserDataScreen({ route }: ScreenProps<"UserData">) {
  const { appStore, authStore } = useStores().stores;
  const childId = route.params?.childId;
  const person = authStore.findUser(childId ?? authStore.user?.id);

  const renderContent = () => {
    // Every patient has a name, so without one the profile hasn't come.
    if (person?.firstName) return <UserDataContent userToEdit={person} />;
    if (!authStore.isUserDataPackageReady) return <Spinner />;
    return <FailedLoad tx="myData.failed" onRetry={authStore.profile.getMissingUserData} />;
  };
  return (
    <FeaturePage
      titleTx={childId === undefined ? "myData.title" : "settings.subaccountDataChild"}
      isSending={appStore.appLoading}
    >
      {renderContent()}
    </FeaturePage>
  );
});
