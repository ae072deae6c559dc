/**
 * Makes this an empty module, so importing the package for its side effects does nothing.
 */
export {};
