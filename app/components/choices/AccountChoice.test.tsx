import "app/insideParts";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { rootStore } from "app/rootStoreInstance";

test.each([
  ["for all", false, "Wszyscy", 1],
  ["for one person at a time", true, "Anna Nowak", 0],
])("a parent who looks at all accounts chooses on a screen %s", async (_, isSingle, chosen, all) => {
  const children = [{ id: 2, firstName: "Zofia", lastName: "Nowak" }];
  rootStore.stores.authStore.setProfile({ id: 1, firstName: "Anna", lastName: "Nowak", linkedAccounts: children });
  await render(<AccountChoice isSingle={isSingle} />);
  await fireEvent.press(screen.getByLabelText(`Wybierz konto: ${chosen}`));
  expect(screen.getByRole("radio", { name: chosen })).toBeChecked();
  expect(screen.queryAllByRole("radio", { name: "Wszyscy" })).toHaveLength(all);
});
