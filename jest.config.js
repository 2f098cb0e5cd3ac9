const preset = require("jest-expo/android/jest-preset");

process.loadEnvFile(`${__dirname}/.env.development`);
// Tests call the local backend, which only Node's own fetch can reach.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";
// Where it is still the day before, so that the device's date in place of the Polish one shows.
process.env.TZ = "America/Los_Angeles";

// These come as modules that Jest has to translate first, like React Native's own.
const translated = [
  "mobx",
  "react-native",
  "@react-native",
  "expo",
  "@expo",
  "@react-navigation",
  "standard-navigation",
  "marked",
];

/** Logic, stores and the phone's side of the platform files. What needs a browser is tested in e2e/. */
module.exports = {
  preset: "jest-expo/android",
  // Catches what hangs. A busy machine may take its time.
  testTimeout: 120_000,
  // Each test file begins here, on Good Friday, two days before the clocks change.
  fakeTimers: { now: Date.parse("2027-03-26T07:10:00+01:00") },
  testMatch: ["<rootDir>/(app|backend|native)/**/*.test.ts?(x)"],
  moduleNameMapper: {
    "^(app|backend)/(.*)$": "<rootDir>/$1/$2",
  },
  transformIgnorePatterns: [`/node_modules/(?!(${translated.join("|")}))`, ...preset.transformIgnorePatterns.slice(1)],
  setupFiles: [
    "<rootDir>/app/core/testClock.ts",
    ...preset.setupFiles,
    "<rootDir>/app/core/testBackendAddress.ts",
    "<rootDir>/app/core/texts/addInsideTexts.ts",
  ],
  setupFilesAfterEnv: ["<rootDir>/app/platform/simulated/jestDevice.ts"],
};
