/** A page is always loaded anew. */
export function keepUpdated() {}
export function restartOnlyWhen(_: () => boolean) {}
