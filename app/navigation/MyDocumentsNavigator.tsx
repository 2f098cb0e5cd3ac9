import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { MyDocumentsScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { palette } from "app/core/theme/palette";

export const MyDocumentsStack = createNativeStackNavigator({
  initialRouteName: MyDocumentsScreenName.MyDocuments,
  screenOptions: { ...stackOptions, navigationBarColor: palette.black },
  UNSTABLE_router: stackRouter,
  screens: {
    MyDocuments: plainScreen("menu.myDocuments"),
    MyDocumentDetails: { screen: plainScreen("myDocuments.document"), options: { animation: "slide_from_right" } },
    MyDocumentUpload: plainScreen("myDocuments.addDocuments"),
  },
});

export const MyDocumentsNavigator = MyDocumentsStack.getComponent();
