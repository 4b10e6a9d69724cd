/** Phones know the language of an app by themselves. */
export const tellLanguage = (_: string) => {};
