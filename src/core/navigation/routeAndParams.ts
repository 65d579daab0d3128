import { appendObjectToQueryString, convertQueryStringToObject } from './queryString';
import { LOCALIZED_ROUTES_MAP } from './routes';

export type RouteParams = Record<string, unknown>;

/** Splits a path from its query and finds the route behind a French path. Given parameters win over the query's. */
export function processRouteAndParams(target: string, params: RouteParams = {}) {
  const [path = '', query] = target.split('?');
  return {
    pathname: LOCALIZED_ROUTES_MAP.get(path) ?? path,
    params: query ? { ...convertQueryStringToObject(query), ...params } : params,
  };
}

export function processLocalizedRoute(target: string) {
  const { pathname, params } = processRouteAndParams(target);
  return appendObjectToQueryString(pathname, params);
}
