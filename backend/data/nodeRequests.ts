type NodePurpose = "login" | "register" | "extension";

/** Names are unknown for somebody who only typed a PESEL on the node's page. */
export type NodePerson = { pesel: string; firstName?: string; lastName?: string };

/** One visit to the national login node. */
export type NodeRequest = {
  purpose: NodePurpose;
  /** The signed-in account that wants to prove who its owner is. */
  accountId?: number;
  /** Where the web version that asked is served; empty for a phone. */
  appAddress: string;
  /** Set once the person has confirmed. */
  person?: NodePerson;
};
