import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Page } from "app/components/screen/Page";
import { useStores } from "app/core/useStores";
import { type DeclarationHeaderStatus, HeaderDeclaration } from "app/declarations/steps/HeaderDeclaration";

type DeclarationStepProps = {
  /** Absent before the form itself begins. */
  level?: DeclarationHeaderStatus;
  children: ReactNode;
};

/** The common frame of the steps in which a declaration is filled in. Without one it stays empty. */
export const DeclarationStep = observer(function DeclarationStep({ level, children }: DeclarationStepProps) {
  const { declarationToEdit } = useStores().stores.declarationForm;
  return (
    <Page endMatters titleTx="menu.declarationNationalHealthFund">
      {declarationToEdit && (
        <>
          {level && <HeaderDeclaration isMidwife={!declarationToEdit.isMale} level={level} />}
          {children}
        </>
      )}
    </Page>
  );
});
