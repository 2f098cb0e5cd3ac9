import { findByPesel, profilesOf } from "../data/findAccounts.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { showResult } from "../data/records/testResults.ts";
import { integerText, matching, oneOf, optional } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { openCall, patientCall } from "../http/route.ts";
import { chooseMedicalOwners } from "./ownRecords.ts";

const tell = (modalMessage: string, redirectUrlButton = "") => ({
  modal: true,
  modalMessage,
  redirect: redirectUrlButton !== "",
  redirectUrlButton,
});

export const testResultCalls = [
  patientCall("GET", "/TestResults", ({ backend, user, query }) => {
    const wanted = query({
      ...paging,
      userId: optional(integerText),
      category: optional(oneOf("LAB", "USG_RTG", "OTHER")),
    });
    const owners = chooseMedicalOwners(user, wanted.userId);
    const matches = backend.data.testResults.filter(
      (result) => owners.includes(result.user.id) && (wanted.category ?? result.category) === result.category,
    );
    return pageOf(matches.map(showResult), wanted);
  }),

  /** Tells people with a slip from the collection point where to see their results, never the results themselves. */
  openCall("POST", "/CheckTestResults", ({ backend, body }) => {
    const { pesel, sampleNo } = body({
      pesel: matching(/^\d{11}$/, "11 cyfr"),
      sampleNo: matching(/^\d+$/, "cyfry"),
    });
    const { data } = backend;
    const account = findByPesel(data, pesel);
    const patient = [...(account ? profilesOf(account) : []), ...patientsOnFile].find((one) => one.pesel === pesel);
    const filed = data.testResults.find((candidate) => candidate.sampleNo === sampleNo);
    if (!filed || filed.user.id !== patient?.id) {
      return tell("Nie znaleźliśmy takiego badania. Sprawdź numer PESEL i numer na kartce z punktu pobrań.");
    }
    if (showResult(filed).status !== "Done") {
      return tell("Wyniki nie są jeszcze gotowe. Zajrzyj tu ponownie jutro.");
    }
    return account
      ? tell("Wyniki są gotowe. Zobaczysz je po zalogowaniu.", "LoginNavigator/Login")
      : tell("Wyniki są gotowe. Aby je zobaczyć, załóż konto i potwierdź tożsamość.", "RegisterNavigator/RegisterName");
  }),
];
