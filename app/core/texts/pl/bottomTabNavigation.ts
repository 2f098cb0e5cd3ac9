export const bottomTabNavigation = {
  MockHome: "Start",
  MockHistory: "Historia",
  MockResults: "Wyniki",
  MockBook: "Umów",
  MockReferrals: "Skierowania",
  MockPrescriptions: "Recepty",
};
