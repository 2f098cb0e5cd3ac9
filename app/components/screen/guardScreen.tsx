import type { ReactElement } from "react";
import { FailureBoundary } from "app/components/screen/FailureBoundary";
import { LoadFailure } from "app/components/screen/LoadFailure";

export type GuardedScreen = { route: { params?: object }; children: ReactElement };

/** The layout of every screen: one that can't be drawn leaves the patient the others. */
export const guardScreen = ({ route, children }: GuardedScreen) => (
  <FailureBoundary
    subject={route.params}
    renderFailure={(retry) => <LoadFailure tx="overlays.screenFailed" onRetry={retry} />}
  >
    {children}
  </FailureBoundary>
);
