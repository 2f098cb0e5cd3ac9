/**
 * The address that activates an account, or null for a forged link. Links come from outside: put together as text,
 * one such as "@elsewhere.example/verify" would lead to another host.
 */
export const getActivationAddress = (base: string, linkPath: string) => {
  try {
    const setting = new URL(base);
    const address = new URL(`${base}${linkPath}`);
    const isOurs = address.protocol === setting.protocol && address.host === setting.host && !address.username;
    return isOurs ? address.href : null;
  } catch {
    return null;
  }
};
