import type { ReactNode } from "react";
import { Page } from "app/components/screen/Page";
import { ProgressBar } from "app/components/screen/ProgressBar";

type UserDataStepProps = { part: number; headerText: string; children: ReactNode };

/** The common frame of the last steps before a patient's data are complete. */
export const UserDataStep = ({ part, headerText, children }: UserDataStepProps) => (
  <Page endMatters title={headerText}>
    <ProgressBar part={part} size={4} />
    {children}
  </Page>
);
