import { deployment } from "app/core/config/deployment";

/** Those of the group "settings" that are needed before the sign-in. */
export const portalPages = {
  currentPassword: "Aktualne hasło",
  contactLink: deployment.contactPage,
  googlePlayStore: deployment.googlePlayPage,
  openAppStore: deployment.appStorePage,
  termsToDownload: {
    informationObligationForPatient: {
      title: "Obowiązek informacyjny dla Pacjenta",
      link: deployment.patientInformationPage,
    },
    privacyPolicy: { title: "Polityka prywatności", link: deployment.privacyPolicyPage },
    zelTerms: { title: "Regulamin Strefy Pacjenta", link: deployment.portalTermsPage },
  },
};
