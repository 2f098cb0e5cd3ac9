import * as Keychain from "react-native-keychain";

/** An iPhone's keychain outlives the app. Whoever installs it anew must not find the last owner signed in. */
export const emptyKeychain = async (): Promise<void> => {
  const [services, servers] = await Promise.all([
    Keychain.getAllGenericPasswordServices(),
    Keychain.getAllInternetCredentialServers(),
  ]);
  await Promise.all([
    ...services.map((service) => Keychain.resetGenericPassword({ service })),
    ...servers.map((server) => Keychain.resetInternetCredentials({ server })),
  ]);
};
