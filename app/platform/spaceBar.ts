/** Keyboards of phones press every control by themselves. */
export const pressedBySpace = {};
