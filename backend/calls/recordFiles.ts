import { showResult } from "../data/records/testResults.ts";
import { integerText, oneOf } from "../http/checks.ts";
import { patientCall } from "../http/route.ts";
import { prescriptionPaper, referralPaper, resultPaper } from "../papers/medicalPapers.ts";
import { paperOnly, type SentFile, toFile } from "../papers/toFile.ts";
import { chooseMedicalOwners, findPatient, findRecord } from "./ownRecords.ts";

export const recordFileCalls = [
  /** The files of a prescription, a referral or a test result. */
  patientCall("GET", "/Documents", async ({ backend, user, query }): Promise<SentFile[]> => {
    const { id, kind } = query({ id: integerText, kind: oneOf("Prescription", "Referral", "TestResults") });
    const { data } = backend;
    const owners = chooseMedicalOwners(user);

    if (kind === "Prescription") {
      const prescription = findRecord(data.prescriptions, id, owners);
      const patient = findPatient(user, prescription.user.id);
      return prescription.hasFile ? [await toFile(prescriptionPaper(prescription, patient))] : [];
    }
    if (kind === "Referral") {
      const referral = findRecord(data.externalReferrals, id, owners);
      const patient = findPatient(user, referral.user.id);
      return referral.availableForDownload[0] ? [await toFile(referralPaper(referral, patient))] : [];
    }
    const filed = findRecord(data.testResults, id, owners);
    const result = showResult(filed);
    if (!result.availableForDownload[0]) return [];
    const paper = resultPaper(result, filed.examination?.description ?? "", findPatient(user, result.user.id));
    if (filed.isOnPaper) return [paperOnly(paper)];
    const pictures = (filed.examination?.pictures ?? []).map((subject, index) => ({
      title: `${paper.title} – zdjęcie ${index + 1}`,
      subject,
      seed: filed.id + index,
    }));
    return Promise.all([paper, ...pictures].map(toFile));
  }),
];
