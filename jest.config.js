// Tests call the local backend, which only Node's own fetch can reach.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";

/** Logic, stores and the phone's variants of the platform files. What needs a browser is tested in e2e/. */
module.exports = {
  preset: "jest-expo/android",
  testMatch: ["<rootDir>/(app|backend|script)/**/*.test.ts?(x)"],
  moduleNameMapper: {
    "^(app|backend)/(.*)$": "<rootDir>/$1/$2",
  },
};
