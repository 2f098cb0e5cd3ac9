const ORIGIN = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i;

const originOf = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase();

/** A path belongs to the base address; a whole address only with the same scheme, host and port. */
export const belongsTo = (baseUrl: string, address: string) => {
  const origin = originOf(address);
  return origin === undefined || origin === originOf(baseUrl);
};

/** A whole address stands for itself; a path follows the base address after exactly one slash. */
export const joinAddress = (baseUrl: string, path: string) =>
  originOf(path) === undefined ? `${baseUrl.replace(/\/+$/, "")}/${path.replace(/^\/+/, "")}` : path;
