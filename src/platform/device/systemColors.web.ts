/** A page can't change what a browser shows. */
export const setSystemColors = (_mode: 'light' | 'dark') => {};
