const held: (() => void)[] = [];
const answers: (() => void)[] = [];

/** For what a module knows of a customer outside the store: it is forgotten with the full sign-out. */
export const forgetsAtSignOut = (forget: () => void) => void held.push(forget);

/** For what a module keeps of the bank's answers outside the store: it is forgotten when a broken page begins anew. */
export const forgetsWithAnswers = (forget: () => void) => void answers.push(forget);

export const forgetKeptAnswers = () => {
  for (const forget of answers) forget();
};
export const forgetCustomer = () => {
  for (const forget of held) forget();
};
