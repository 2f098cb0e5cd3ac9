import type { Control } from "react-hook-form";
import { CheckableAccordion } from "app/components/choices/CheckableAccordion";
import type { ConsentTicks } from "app/components/choices/useConsentForm";
import type { ConsentType } from "app/core/entities/account";

type ConsentRowsProps = { consents: ConsentType[]; control: Control<ConsentTicks> };

export const ConsentRows = ({ consents, control }: ConsentRowsProps) =>
  consents.map(({ id, label, prepend_text, append_text }) => (
    <CheckableAccordion
      key={id}
      control={control}
      name={String(id)}
      label={label}
      prependText={prepend_text}
      appendText={append_text}
    />
  ));
