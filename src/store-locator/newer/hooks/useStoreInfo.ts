/** A store's details come with its card's record, so there is nothing more to look up. */
export const useStoreInfo = () => null;
