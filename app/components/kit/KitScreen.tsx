/*
 * Shows one page of components at a time under a row of buttons that switch between them. The keys
 * of one table serve as button texts, as state and as the page value in the address, so adding an
 * entry there is enough to add a page. The modal hosts sit outside the switched page and stay
 * mounted when it changes.
 */
import { NavigationContainer } from "@react-navigation/native";
import { lazy, Suspense, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Button } from "app/components/buttons/Button";
import { InsideModals } from "app/components/modals/InsideModals";
import { Modals } from "app/components/modals/Modals";
import { Screen } from "app/components/screen/Screen";
import { spacing } from "app/core/theme/spacing";

/**
 * lazy needs a module with a default export, while these modules export by name, so each import is
 * mapped to that shape. A page's code is loaded when it is first shown.
 */
const pages = {
  Basics: lazy(() => import("app/components/kit/BasicsKit").then(({ BasicsKit }) => ({ default: BasicsKit }))),
  Content: lazy(() => import("app/components/kit/ContentKit").then(({ ContentKit }) => ({ default: ContentKit }))),
  Inputs: lazy(() => import("app/components/kit/InputsKit").then(({ InputsKit }) => ({ default: InputsKit }))),
  Lists: lazy(() => import("app/components/kit/ListsKit").then(({ ListsKit }) => ({ default: ListsKit }))),
  Overlays: lazy(() => import("app/components/kit/OverlaysKit").then(({ OverlaysKit }) => ({ default: OverlaysKit }))),
  Visits: lazy(() => import("app/components/kit/VisitsKit").then(({ VisitsKit }) => ({ default: VisitsKit }))),
};
type PageName = keyof typeof pages;
const names = Object.keys(pages) as PageName[];

/**
 * Read once at module load. Without a location the search is undefined and get returns null; the
 * cast checks nothing, so the name is tested before use.
 */
const first = new URLSearchParams(globalThis.location?.search).get("page") as PageName | null;

/** All components of the kit in their states, for developers: the address /kit of a development build. */
export const KitScreen = () => {
  // A missing or unknown name falls back to the first key: page=Lists opens Lists, page=lists
  // opens Basics.
  const [name, setName] = useState<PageName>(first && first in pages ? first : names[0]);
  const Page = pages[name];
  return (
    <SafeAreaProvider>
      <NavigationContainer>
        <Screen preset="scroll" headerOptions={{ headerText: "Komponenty", hideBackIcon: true }} style={styles.content}>
          <View style={styles.tabs}>
            {names.map((other) => (
              <Button
                key={other}
                preset={other === name ? "thirdSelected" : "third"}
                text={other}
                onPress={() => setName(other)}
              />
            ))}
          </View>
          <Suspense>
            <Page />
          </Suspense>
        </Screen>
      </NavigationContainer>
      <Modals />
      <InsideModals />
    </SafeAreaProvider>
  );
};

const styles = StyleSheet.create({
  content: { padding: spacing.s },
  tabs: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xxs, marginBottom: spacing.l },
});
