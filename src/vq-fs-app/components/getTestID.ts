/** The one place where the mini-app's test ids could be given a prefix. */
export const getTestID = (id: string) => id;
