import { api } from "app/api/api";
import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, change, getFirst, orMessage, patch, raw } from "app/api/calls";
import { EHttpHeaders } from "app/api/http";
import { type ChangeOutcome, DONE } from "app/api/results";
import type { ConsentAnswer, SubAccountDraft, UserRecord } from "app/core/entities/account";
import { withBearer } from "app/session/authApi";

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

export const toNewAccountId = ({ results }: { results: { id: number } }) => results.id;

export const userApi = {
  registerNewUser: (data: RegistrationData) => change.post(api.mainClient, "/Accounts", data, toNewAccountId),
  sendRegisterLinkAgain: (id: number) => patch(api.mainClient, "/Accounts", undefined, undefined, { query: { id } }),
  sendPasswordResetEmail: (email: string) => orMessage.options(api.mainClient, "/Accounts", { email }),
  peselNumberVerification: (pesel: string) => raw.post(api.mainClient, "/Accounts/Pesel", { pesel }, asIs<Refusal>),
  phoneNumberVerification: (phone: string) => raw.post(api.mainClient, "/Accounts/Phone", { phone }, asIs<Refusal>),
  emailVerifcation: (email: string) => orMessage.post(api.mainClient, "/Accounts/Email", { email }),
  /** A mailed link: it must work before anyone has signed in, and never carries a session's token. */
  getHtml: (address: string) =>
    raw.get(apiNoAuth.mainClient, address, asIs<string>, undefined, {
      headers: { [EHttpHeaders.ACCEPT]: "text/html", "Accept-Encoding": "identity" },
      reads: "text",
    }),
  getUser: (id: number, accessToken?: string) =>
    getFirst(api.mainClient, "/Users", asIs<UserRecord>, { id }, accessToken ? withBearer(accessToken) : undefined),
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
  deleteUser: (id: number, accessToken?: string) =>
    change.remove(api.mainClient, "/Users", { id }, undefined, accessToken ? withBearer(accessToken) : undefined),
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
