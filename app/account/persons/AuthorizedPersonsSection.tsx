import { StyleSheet, View } from "react-native";
import { LinkWithIcon } from "app/account/LinkWithIcon";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Separator } from "app/components/screen/Separator";
import { LabelledText } from "app/components/texts/LabelledText";
import type { AuthorizedPerson } from "app/core/entities/account";
import { fullName } from "app/core/helpers/fullName";
import { labelWith } from "app/core/helpers/labelWith";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { openAddress } from "app/platform/links";

type AuthorizedPersonsSectionProps = {
  authorizedPersons: AuthorizedPerson[];
  onManage: (person: AuthorizedPerson) => void;
};

const GROUP = "settings.authorizedPersonsSection";

export const AuthorizedPersonsSection = ({ authorizedPersons, onManage }: AuthorizedPersonsSectionProps) =>
  authorizedPersons.map((person, index) => {
    const { id, firstName, lastName, phone, pesel, document } = person;
    return (
      <View key={id} style={styles.person}>
        <HeaderSection
          icon={Icons.USER}
          titleTx={`${GROUP}.authorizedPersonLabel`}
          txOptions={{ personNumber: index + 1 }}
        />
        <View>
          <LabelledText labelTx={`${GROUP}.firstName`} text={firstName} />
          <LabelledText labelTx={`${GROUP}.lastName`} text={lastName} />
          <LabelledText
            labelTx={`${GROUP}.identityDocuments.${document?.type ?? "pesel"}`}
            text={document?.id ?? pesel ?? ""}
          />
          <LabelledText
            labelTx={`${GROUP}.phone`}
            text={showPhoneNumber(phone)}
            onPress={() => openAddress(`tel:${phone}`)}
          />
        </View>
        <LinkWithIcon
          tx={`${GROUP}.manage`}
          accessibilityLabel={labelWith(`${GROUP}.manage`, fullName(person))}
          onPress={() => onManage(person)}
        />
        {index < authorizedPersons.length - 1 && <Separator />}
      </View>
    );
  });

const styles = StyleSheet.create({ person: { gap: spacing.xs } });
