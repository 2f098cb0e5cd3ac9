import "app/insideParts";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { rootStore } from "app/rootStoreInstance";

test.each([
  ["for all", "Wszyscy", 1, true],
  ["for one person at a time", "Anna Nowak", 0, false],
])("a parent who looks at all accounts chooses on a screen %s", async (_, chosen, all, canBeAll) => {
  const children = [{ id: 2, firstName: "Zofia", lastName: "Nowak" }];
  rootStore.stores.authStore.setProfile({ id: 1, firstName: "Anna", lastName: "Nowak", linkedAccounts: children });
  await render(<AccountChoice canBeAll={canBeAll} />);
  await fireEvent.press(screen.getByLabelText(`Wybierz konto: ${chosen}`));
  expect(screen.getByRole("radio", { name: chosen })).toBeChecked();
  expect(screen.queryAllByRole("radio", { name: "Wszyscy" })).toHaveLength(all);
});
