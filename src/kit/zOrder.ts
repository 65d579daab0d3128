/** What lies over what in the whole app, from the bottom up. */
export const zOrder = {
  screen: 0,
  sheet: 1000,
  modal: 2000,
  dialog: 3000,
  toast: 4000,
  splash: 5000,
} as const;
