/**
 * Joins parameters into an encoded query string, without a leading question mark.
 */
export const mapParamsToQueryString = (params: Record<string, string | number | boolean>, separator = '&') =>
  Object.entries(params)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
    .join(separator);
