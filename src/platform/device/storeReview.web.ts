/** A browser has no store. */
export const requestStoreReview = async () => undefined;
