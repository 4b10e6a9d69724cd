const held: (() => void)[] = [];

/** For what a module knows of a customer outside the store: it is forgotten with the full sign-out. */
export const forgetsAtSignOut = (forget: () => void) => void held.push(forget);

export const forgetCustomer = () => {
  for (const forget of held) forget();
};
