import { CheckableAccordion } from "app/components/choices/CheckableAccordion";
import type { useConsentForm } from "app/components/choices/useConsentForm";
import { translate } from "app/core/translate";

/** A tick for everything at once, then what has to be confirmed, then the consents that can be given. */
export const ConsentRows = ({ form }: { form: ReturnType<typeof useConsentForm> }) => (
  <>
    <CheckableAccordion
      withSeparator={false}
      label={translate("auth.selectAllTerms")}
      value={form.areAllTicked}
      onToggle={form.tickAll}
    />
    {form.confirmations.map(({ name, tx, longTx }) => (
      <CheckableAccordion
        key={name}
        isRequired
        control={form.control}
        name={name}
        label={translate(tx)}
        expandedText={longTx && translate(longTx)}
      />
    ))}
    {form.shownConsents.map(({ id, label, prepend_text, append_text }) => (
      <CheckableAccordion
        key={id}
        control={form.control}
        name={String(id)}
        label={label}
        prependText={prepend_text}
        appendText={append_text}
      />
    ))}
  </>
);
