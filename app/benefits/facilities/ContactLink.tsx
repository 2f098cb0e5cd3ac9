import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { openAddress } from "app/platform/links";

type ContactLinkProps = {
  text: string;
  /** Of the phone or the mail program. */
  address: string;
  event: string;
  /** Whose contact it is. */
  value?: string;
};

export const ContactLink = ({ text, address, event, value }: ContactLinkProps) => {
  const open = () => {
    trackEvent(event, { value });
    openAddress(address);
  };
  return <Text preset="linkColored" text={text} onPress={open} />;
};
