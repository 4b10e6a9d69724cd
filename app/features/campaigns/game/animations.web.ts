/** A browser has no folder to keep them in: it shows them from where the bank has them. */
export const fetchAnimations = async () => {};
export { addressOf as animationOf } from './animationNames';
