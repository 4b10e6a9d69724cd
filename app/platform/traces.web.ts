/** A browser has its own place for what pages leave behind. */
export const clearTraces = () => {};
