import { withReverse } from '../utils/general';

/** The result codes of the service's identity calls. */
export const HTTPCode = withReverse({
  SUCCESS: 200,
  NO_HTTP_COVERAGE: -1,
  ACTIVE_IDENTITY_REQUEST: -2,
  ACTIVE_SESSION: -3,
  VALIDATION_ISSUE: -4,
  NATIVE_IDENTITY_REQUEST: -5,
  LOGGING_DISABLED_OR_MISSING_API_KEY: -6,
  TOO_MANY_REQUESTS: 429,
});
