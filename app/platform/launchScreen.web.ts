/** A browser shows the app at once. */
export const keepLaunchScreen = () => {};
export const leaveLaunchScreen = () => {};
