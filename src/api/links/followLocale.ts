import { ApolloLink } from '@apollo/client/link';
import { type Observable, startWith, switchMap, take } from 'rxjs';
import { inRegion } from '../content-system/sanityEndpoints';
import { Header, type Headers } from '../headers';

/**
 * Asks for content of the guest's region, and asks again when region or language change before the answer has come:
 * old content would otherwise end up in the cache, and on a screen that has asked the same meanwhile.
 */
export const followLocale = (localeChanges: Observable<void>, headers: Headers) =>
  new ApolloLink((operation, forward) => {
    const { query } = operation;
    const ask = () => {
      operation.query = query;
      operation.setContext(({ uri }) => ({ uri: inRegion(uri, headers[Header.REGION]) }));
      return forward(operation);
    };
    return localeChanges.pipe(startWith(undefined), switchMap(ask), take(1));
  });
