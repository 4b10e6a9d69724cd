/** A code without what comes along when it is pasted or swiped: blanks, and marks that nobody sees. */
export const bareCode = (written: string) => written.replace(/[\s\p{Cf}]/gu, '');

/** The number of an account or card, which people and papers also write with dashes: "1001-8866-01". */
export const bareNumber = (written: string) => bareCode(written).replace(/\p{Pd}/gu, '');

export const bareDigits = (written: string) => written.replace(/\D/g, '');
