import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { type DeclarationHeaderStatus, HeaderDeclaration } from "app/declarations/steps/HeaderDeclaration";

type DeclarationStepProps = {
  /** Absent before the form itself begins. */
  level?: DeclarationHeaderStatus;
  children: ReactNode;
};

/** The common frame of the steps in which a declaration is filled in. Without one it stays empty. */
export const DeclarationStep = observer(function DeclarationStep({ level, children }: DeclarationStepProps) {
  const { declarationToEdit } = useStores().stores.declarationStore;
  return (
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{ headerTx: "menu.declarationNationalHealthFund", fixed: true, onLeftPress: goBack }}
      childContainerStyle={pageContent}
    >
      {declarationToEdit && (
        <>
          {level && <HeaderDeclaration isMidwife={!declarationToEdit.isMale} level={level} />}
          {children}
        </>
      )}
    </Screen>
  );
});
