/** A browser has no list of open apps. */
export const useCover = () => {};
export const hideAmongOpenApps = async () => {};
