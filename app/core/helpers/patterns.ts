// The global patterns remember where they last matched: step through the matches until none is left.

export const hasNoSpacesRegex = /^\S.*\S$|^\S$|^$/;
export const whiteSpaceRegex = /\s/g;
export const simpleEmailRegex = /.+@.+\..+/;
export const lowercaseCharRegex = /(?=.*[a-z])/;
export const uppercaseCharRegex = /(?=.*[A-Z])/;
export const specialCharRegex = /(?=.*[!@#$%^&*.,?;:'])/;
export const numericCharRegex = /(?=.*[0-9])/;
export const onlyNumbersRegex = /^[0-9]*$/;
export const digitsOnlyRegex = /[^0-9]/g;
export const onlyLettersRegex = /^[a-zA-ZąćęłńóśźżĄĆĘŁŃÓŚŹŻ]*$/;
export const lastNameRegex = /^[a-zA-ZąćęłńóśźżĄĆĘŁŃÓŚŹŻ\- ]*$/;
export const postalCodeRegexPL = /\d{2}-\d{3}$/;
/** How often a drug is taken: "S. 1-0-1". */
export const dosageRegex = /[S]+[.]+[ ]+[0|1]+[-]+[0|1]+[-]+[0|1]$/;
/** A full stop or a colon behind an address belongs to the sentence. */
export const urlRegex =
  /(https?:\/\/(?:www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,4}\b(?:[-a-zA-Z0-9@:%_+.~#?&/=]*[-a-zA-Z0-9@%_+~#&/=])?)/;
export const queryStringRegex = /[?&]([^=#]+)=([^&#]*)/g;
export const digitGroupSeparatorRegex = /(...)(...)(...)/;
