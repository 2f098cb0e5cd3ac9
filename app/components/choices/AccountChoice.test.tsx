import "app/insideParts";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { OwnStores } from "app/core/useStores";
import { rootStore } from "app/rootStoreInstance";

test.each([
  ["for all", "Wszyscy", 1, rootStore],
  ["with an account of its own", "Anna Nowak", 0, rootStore.branch((store) => store === rootStore.stores.accountStore)],
])("a parent who looks at all accounts chooses on a screen %s", async (_, chosen, all, stores) => {
  const children = [{ id: 2, firstName: "Zofia", lastName: "Nowak" }];
  rootStore.stores.authStore.setProfile({ id: 1, firstName: "Anna", lastName: "Nowak", linkedAccounts: children });
  await render(<AccountChoice />, { wrapper: ({ children }) => <OwnStores value={stores}>{children}</OwnStores> });
  await fireEvent.press(screen.getByLabelText(`Wybierz konto: ${chosen}`));
  expect(screen.getByRole("radio", { name: chosen })).toBeChecked();
  expect(screen.queryAllByRole("radio", { name: "Wszyscy" })).toHaveLength(all);
});
