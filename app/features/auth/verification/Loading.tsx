/** The waiting layer of a screen that runs several requests at once. */
export { type LoadingHandle, LoadingWithoutModal as Loading } from '#/components/basics/Loading';
