/** A browser's screen reader speaks as the page says that it is written. */
export const tellLanguage = (language: string) => {
  document.documentElement.lang = language;
};
