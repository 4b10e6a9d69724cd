/** Letters are what has two cases, so that Vietnamese ones count too. */
const isLetter = (character: string) => character.toLowerCase() !== character.toUpperCase();

export const hasUpperAndLowerCase = (text: string) => text !== text.toLowerCase() && text !== text.toUpperCase();
export const hasNumberAndSpecialChar = (text: string) =>
  /\d/.test(text) && Array.from(text).some((character) => !isLetter(character) && !/[\d\s]/.test(character));

/** A blank at either end comes with a paste; nobody sees it, and nobody types it when they sign in. */
export const hasLooseEnds = (password: string) => /^[\s\p{Cf}]|[\s\p{Cf}]$/u.test(password);

/** What a new password needs, and what the customer reads of it. */
export const PASSWORD_RULES = [
  {
    holds: (password: string) => password.length >= 6,
    note: 'newEkyc.setupDataInfo.note1',
    error: 'newEkyc.setupDataInfo.passError1',
  },
  {
    holds: hasUpperAndLowerCase,
    note: 'newEkyc.setupDataInfo.note2',
    error: 'newEkyc.setupDataInfo.passError2',
  },
  {
    holds: hasNumberAndSpecialChar,
    note: 'newEkyc.setupDataInfo.note3',
    error: 'newEkyc.setupDataInfo.passError3',
  },
] as const;
