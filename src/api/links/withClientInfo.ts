import { env } from '@/core/config/environment';
import { getRuntimeVersion, getUpdateId } from '@/platform/build/buildInfo';
import { withHeaders } from './withHeaders';

/** Which build asks, for the servers' records. */
export const withClientInfo = withHeaders(() => ({
  'x-client-version': getRuntimeVersion() ?? env(),
  'x-client-update': getUpdateId(),
}));
