/** Sign-in data of the invented patients, for the start script, the demo and the tests. */
export const demoAccounts = {
  /** Full level, two children, a subscription: everything in the app is open. */
  full: { email: "anna.kowalska@example.com", password: "Spokojnie.2027" },
  /** Signed up through the form only: level "Incomplete", no children. */
  basic: { email: "piotr.nowak@example.com", password: "Spokojnie.2027" },
  /** Registered, but the activation link was never followed. */
  inactive: { email: "ewa.wisniewska@example.com", password: "Spokojnie.2027" },
  /** Full level, no children, and nobody declared for primary care. */
  undeclared: { email: "maria.wojcik@example.com", password: "Spokojnie.2027" },
  /** A package for herself alone, with some of the benefits. */
  someBenefits: { email: "katarzyna.mazur@example.com", password: "Spokojnie.2027" },
  /** No package, but the child has one, with a partner's programme. */
  childBenefits: { email: "adam.kaminski@example.com", password: "Spokojnie.2027" },
  /** Full level, nobody's address is known, and the younger of two children is of level "Incomplete". */
  withoutAddress: { email: "tomasz.zielinski@example.com", password: "Spokojnie.2027" },
  /**
   * Full level, but much isn't noted: her phone number, parts of the address, the child's surname. The subscription that
   * paid for her visits has ended.
   */
  withGaps: { email: "halina.sowa@example.com", password: "Spokojnie.2027" },
} as const;

/** On the slips that the collection points gave out, to check results without an account. */
export const demoSampleNumbers = {
  /** Of the full account: one that is done, one that the laboratory still works on. */
  ready: "40110001",
  unfinished: "40110002",
  /** Of the patient with a paper file and no account. */
  withoutAccount: "40110003",
} as const;
