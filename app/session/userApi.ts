import { api } from "app/api/api";
import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, change, create, getFirst, orMessage, patch, raw } from "app/api/calls";
import { EHttpHeaders } from "app/api/http";
import { type ChangeOutcome, DONE } from "app/api/results";
import type { ConsentAnswer, SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Level } from "app/core/enums";

export type RegistrationData = {
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  consentTypes: ConsentAnswer[];
  password: string;
  pesel: string;
};

type Refusal = { message?: string };

const withoutAddress = ({ address: _, ...fields }: Partial<UserRecord> & { address?: unknown }) => fields;

/** A consent that isn't given may leave that out, and so may a patient who hasn't proved who they are. */
const toUser = ({ consentTypes = [], contracts = [], level, linkedAccounts, ...user }: UserRecord): UserRecord => ({
  ...user,
  level: level ?? Level.INCOMPLETE,
  consentTypes: consentTypes.map((consent) => ({ ...consent, agree: Boolean(consent.agree) })),
  contracts,
  linkedAccounts: linkedAccounts?.map(toUser),
});

/** Without a token of its own, a call is for whoever is signed in. */
const clientOf = (accessToken?: string) => (accessToken ? apiNoAuth.as(accessToken) : api.mainClient);

export const userApi = {
  registerNewUser: (data: RegistrationData) => create(apiNoAuth.mainClient, "/Accounts", data),
  sendRegisterLinkAgain: (id: number) =>
    patch(apiNoAuth.mainClient, "/Accounts", undefined, undefined, { query: { id } }),
  sendPasswordResetEmail: (email: string) => orMessage.options(apiNoAuth.mainClient, "/Accounts", { email }),
  peselNumberVerification: (pesel: string) =>
    raw.post(apiNoAuth.mainClient, "/Accounts/Pesel", { pesel }, asIs<Refusal>),
  phoneNumberVerification: (phone: string) =>
    raw.post(apiNoAuth.mainClient, "/Accounts/Phone", { phone }, asIs<Refusal>),
  emailVerifcation: (email: string) => orMessage.post(apiNoAuth.mainClient, "/Accounts/Email", { email }),
  /** A mailed link. */
  getHtml: (address: string) =>
    raw.get(apiNoAuth.mainClient, address, asIs<string>, undefined, {
      headers: { [EHttpHeaders.ACCEPT]: "text/html", "Accept-Encoding": "identity" },
      reads: "text",
    }),
  getUser: (id: number, accessToken?: string) => getFirst(clientOf(accessToken), "/Users", toUser, { id }),
  editUser: (fields: Partial<UserRecord> & { id: number }) =>
    change.put(api.mainClient, "/Users", withoutAddress(fields)),
  /** The answer lists the consents that the backend hasn't taken. */
  saveConsents: async (id: number, consentTypes: ConsentAnswer[]): Promise<ChangeOutcome> => {
    const read = asIs<{ errors?: { consentTypes?: string[] } }>;
    const { ok, status, data } = await raw.put(api.mainClient, "/Users", { id, consentTypes }, read);
    const refusals = data?.errors?.consentTypes ?? [];
    if (refusals.length > 0) return { kind: "refused", message: refusals.join(" "), status };
    return ok && !data?.errors ? DONE : { kind: "unknown" };
  },
  deleteUser: (id: number, accessToken?: string) => change.remove(clientOf(accessToken), "/Users", { id }),
  changeUserPassword: (id: number, OldPassword: string, NewPassword: string) =>
    change.options(api.mainClient, "/Users", { id, OldPassword, NewPassword }),
  createSubAccount: (child: SubAccountDraft) => change.post(api.mainClient, "/Users", child, asIs<object>),
  toggleAuthorizationConsent: (checked: boolean) =>
    raw.post(
      api.mainClient,
      "/Users/Consents/LackOfAuthorizationForMedicalRecords",
      { checked },
      asIs<Refusal & { success?: boolean }>,
    ),
};
