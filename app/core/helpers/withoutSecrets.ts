const SECRETS = [
  /(\bBearer\s+)\S+/gi,
  // JSON Web Tokens, wherever they stand
  /()\beyJ[\w-]*\.[\w-]+\.[\w-]*/g,
  // A query's `NewPassword=…` and a record's `"password": "…"`
  /((?:password|token)\w*=)[^&\s]+/gi,
  /((?:password|token)\w*"\s*:\s*")[^"]+/gi,
];

/** For texts that developers get to see: a server may repeat what was sent to it. */
export const withoutSecrets = (text: string) =>
  SECRETS.reduce((masked, secret) => masked.replace(secret, "$1***"), text);
