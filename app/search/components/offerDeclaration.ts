import { DeclarationStartingRoute } from "app/core/enums";
import { handleNavigationPress } from "app/core/navigation/navigationGate";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

/** For those who choose the public fund, which asks for a declaration first. */
export const offerDeclaration = ({ authStore, declarationStore, filterStore, modalStore }: RootStore["stores"]) => {
  const fill = () => {
    declarationStore.setDeclarationStartingRoute(DeclarationStartingRoute.FILTERS);
    const entry = {
      targetScreen: "DeclarationNavigator",
      params: { screen: "Management", accountId: filterStore.patient?.id },
      analyticsEvent: "declaration_home_from_filters",
    } as const;
    handleNavigationPress(entry, authStore);
  };
  modalStore.openAlert({
    title: translate("schedule.declaration"),
    description: translate("schedule.declarationDescription"),
    buttonsVertical: true,
    buttons: [
      { title: translate("schedule.declarationFill"), onPress: () => modalStore.hideThen(fill) },
      { title: translate("common.skip"), preset: "border" },
    ],
  });
};
