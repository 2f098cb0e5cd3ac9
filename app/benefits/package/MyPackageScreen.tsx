import { observer } from "mobx-react-lite";
import { getContracts } from "app/benefits/package/getContracts";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { Spinner } from "app/components/screen/Spinner";
import { TwoColumns } from "app/components/screen/TwoColumns";
import type { Rights } from "app/core/entities/account";
import type { Contract } from "app/core/entities/search";
import type { MyPackageParams } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import type { TxKey } from "app/core/translate";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";

/** What the patient's record grants. */
const assistances: { flag: keyof Rights; titleTx: TxKey; screen: keyof MyPackageParams }[] = [
  { flag: "teleMedicalAssistance", titleTx: "myPackage.teleassistance.title", screen: "Teleassistance" },
  {
    flag: "nightMedicalAssistance",
    titleTx: "myPackage.medicalAssistance.night.title",
    screen: "NightMedicalAssistance",
  },
  {
    flag: "nightTwMedicalAssistance",
    titleTx: "myPackage.medicalAssistance.tw.title",
    screen: "NightTwMedicalAssistance",
  },
  {
    flag: "orthopedicMedicalAssistance",
    titleTx: "myPackage.medicalAssistance.orthopedic.title",
    screen: "OrthopedicMedicalAssistance",
  },
];

/** What the patient's contracts cover, and the help that comes with them. */
export const MyPackageScreen = observer(function MyPackageScreen({ navigation }: ScreenProps<"MyPackage">) {
  const { areRightsKnown, isGuestAccount, rightsOf, user } = useStores().stores.authStore;
  const { value: contracts, state, load } = useLoadedValue<Contract[]>([], getContracts);
  const granted = assistances.filter(({ flag }) => rightsOf(user?.id, {})[flag]);
  return (
    <FeaturePage titleTx="myPackage.title">
      {state === "loading" ? <Spinner /> : <MissingProfile />}
      {state === "failed" && <FailedLoad tx="myPackage.contractServices.failed" onRetry={load} />}
      {state === "ready" && (areRightsKnown || isGuestAccount) && contracts.length + granted.length === 0 && (
        <EmptyNotice tx="myPackage.contractServices.noAvailablePackages" />
      )}
      <TwoColumns>
        {contracts.map(({ id, name }) => (
          <ButtonIconWithSubtitle
            key={id}
            titleTx="myPackage.contractServices.examinationsAndConsultations"
            subtitle={name}
            onPress={() => navigation.navigate("ContractServicesScreen", { contractId: id })}
          />
        ))}
        {state !== "loading" &&
          granted.map(({ screen, titleTx }) => (
            <ButtonIconWithSubtitle key={screen} titleTx={titleTx} onPress={() => navigation.navigate(screen)} />
          ))}
      </TwoColumns>
    </FeaturePage>
  );
});
