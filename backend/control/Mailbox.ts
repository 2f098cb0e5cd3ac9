export type Mail = {
  channel: "email" | "sms";
  kind: string;
  to: string;
  subject: string;
  text: string;
  /** Whole addresses, in the order of the text. */
  links: string[];
  sentAt: string;
};

/** Everything that the system would have sent to patients, oldest first. */
export class Mailbox {
  mails: Mail[] = [];

  send(mail: Omit<Mail, "sentAt" | "links">) {
    const links = mail.text.match(/https?:\/\/\S+/g) ?? [];
    this.mails.push({ ...mail, links, sentAt: new Date().toISOString() });
  }

  clear() {
    this.mails = [];
  }
}
