/**
 * Picks an order's maximum or minimum by whether it is catering; the caller supplies both numbers
 * of each pair.
 */
export const determineLimit = (limits: {
  maxLimit: number;
  maxCateringLimit: number;
  isCatering: boolean;
}) => (limits.isCatering ? limits.maxCateringLimit : limits.maxLimit);

export const determineMinimum = (limits: {
  minLimit: number;
  minCateringLimit: number;
  isCatering: boolean;
}) => (limits.isCatering ? limits.minCateringLimit : limits.minLimit);
