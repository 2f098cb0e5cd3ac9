export const onboarding = {
  introductionText: "Szanowni Państwo,",
  legalChangeNotice:
    "W związku ze zmianami podstaw prawnych w zakresie zgód marketingowych wprowadzonych 10 listopada 2024 r. Ustawą Prawo Komunikacji Elektronicznej Dz.U.2024.1221 z dnia 2024.08.09 prosimy o dokonanie aktualizacji treści zgody marketingowej:",
};
