import { ApolloProvider } from '@apollo/client/react';
import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { forgetContent } from './cache/forgetContent';
import { client as appClient, localeChanges } from './client';
import { useHeadersSync } from './useHeadersSync';

export { useLazySanityQuery, useSanityQuery } from './content-system/useSanityQuery';

/** Stands inside the providers of flags, locale and analytics, whose values the request headers carry. */
export function GraphQLProvider({ children }: PropsWithChildren) {
  const { language, region } = useLocale();
  const seen = useRef({ language, region });
  useHeadersSync();
  // After the headers, and before any screen asks again.
  useLayoutEffect(() => {
    if (seen.current.language === language && seen.current.region === region) return;
    seen.current = { language, region };
    forgetContent(appClient.cache);
    localeChanges.next();
  }, [language, region]);
  return <ApolloProvider client={appClient}>{children}</ApolloProvider>;
}
