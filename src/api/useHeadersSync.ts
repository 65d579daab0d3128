import { useLayoutEffect } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useGatewayFlags } from '@/core/flags/useGatewayFlags';
import { useLocale } from '@/core/locale/intlContext';
import { Header, setHeaders } from './headers';

/**
 * Keeps the shared headers in step with the app. In a layout effect, because screens ask again in ordinary effects
 * after a change of language, and theirs run first.
 */
export function useHeadersSync() {
  const { language, region } = useLocale();
  const { sessionId } = useMParticleContext();
  const gatewayFlags = useGatewayFlags();
  useLayoutEffect(() => {
    setHeaders(Header.LANGUAGE, language);
    setHeaders(Header.REGION, region);
    setHeaders(Header.SESSION_ID, sessionId);
    setHeaders(Header.GATEWAY_FLAGS, gatewayFlags);
  }, [language, region, sessionId, gatewayFlags]);
}
