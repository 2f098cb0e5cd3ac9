import "app/insideParts";
import { Level } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import { rootStore } from "app/rootStoreInstance";
import { offerDeclaration } from "app/search/components/offerDeclaration";

jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
}));

test.each([
  [Level.FULL, "DeclarationNavigator"],
  [Level.INCOMPLETE, "IncompleteAccountMenuInfo"],
])("a visit on the public fund needs a declaration, which leads an account of level %s on", (level, route) => {
  const { authStore, modalStore } = rootStore.stores;
  authStore.setProfile({ id: 1, level });
  offerDeclaration(rootStore.stores);
  modalStore.alertModal?.buttons?.[0].onPress();
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe(route);
});
