/** Fails loudly when a new template no longer has the text that should give way. */
const replace = (contents, from, to) => {
  if (!contents.includes(from)) throw new Error(`The native template no longer contains: ${from}`);
  return contents.replace(from, to);
};

module.exports = { replace };
