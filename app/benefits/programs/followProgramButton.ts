import { finishChange } from "app/api/finishChange";
import { DONE } from "app/api/results";
import { type ProgramButton, programsApi } from "app/benefits/programs/programsApi";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { watchLeaving } from "app/core/navigation/navigationService";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import type { RootStore } from "app/RootStore";

/**
 * Reports the press, has the backend do what belongs to it, and closes the page, to which a message may have led away from
 * something begun. What the button names opens above that.
 */
export const followProgramButton = async (
  rootStore: RootStore,
  { goBack }: OwnNavigation,
  programId: number,
  { id, endpointCall, navigation }: ProgramButton,
) => {
  const { stores } = rootStore;
  const hasLeft = watchLeaving();
  await programsApi.sendAnalytics({ programId, programScreenId: navigation?.screenId, programButtonId: id });
  const outcome = endpointCall?.url ? await programsApi.callEndpoint(endpointCall) : DONE;
  await finishChange(rootStore, Promise.resolve(outcome ?? { kind: "refused" }), {
    unconfirmedTx: "healthProgram.unconfirmed",
  });
  if (!outcome || hasLeft()) return;
  goBack();
  if (!navigation?.screen) return;
  // The campaign invites whoever is signed in.
  const params = { ...navigation.params, accountId: stores.authStore.user?.id };
  stores.appStore.setDeeplinkForGuest({ routeName: navigation.screen, params } as GuestDeeplink);
};
