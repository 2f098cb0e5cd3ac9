/** In milliseconds: nobody needs the web version's tab for longer on somebody else's page. */
export const LONGEST_LOAN = 60 * 60 * 1000;
