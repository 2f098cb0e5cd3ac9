import type { ComponentProps } from "react";
import { Page } from "app/components/screen/Page";
import { ProgressBar } from "app/components/screen/ProgressBar";

type UserDataStepProps = Pick<ComponentProps<typeof Page>, "titleTx" | "title" | "children"> & { part: number };

/** The common frame of the last steps before a patient's data are complete. */
export const UserDataStep = ({ part, children, ...page }: UserDataStepProps) => (
  <Page endMatters {...page}>
    <ProgressBar part={part} size={4} />
    {children}
  </Page>
);
