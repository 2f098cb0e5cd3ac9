import { View } from "react-native";
import { TextSection } from "app/components/texts/TextSection";
import type { UserRecord } from "app/core/entities/account";
import { showPhoneNumber } from "app/core/helpers/texts";

type DeclarationPatientTextSectionProps = { user: UserRecord; birthDateText: string };

/** The patient's data, numbered as in the paper form. */
export const DeclarationPatientTextSection = ({ user, birthDateText }: DeclarationPatientTextSectionProps) => {
  const { firstName, lastName, pesel, phone, email, territory } = user;
  const { street, city, code } = territory ?? {};
  const rows = [
    ["declaration.firstName", firstName],
    ["declaration.lastName", lastName],
    ["declaration.birthDate", birthDateText],
    ["declaration.pesel", pesel],
    ["declaration.street", street?.name],
    ["declaration.homeNumber", street?.local1],
    ["declaration.apartmentNumber", street?.local2],
    ["declaration.city", city?.name],
    ["declaration.postal", code],
    ["declaration.phone", showPhoneNumber(phone)],
    ["declaration.email", email],
  ] as const;
  return (
    <View>
      {rows.map(([tx, value]) => (
        <TextSection key={tx} leftTx={tx} rightText={value || "-"} />
      ))}
    </View>
  );
};
