const codes = {
  SUCCESS: 200,
  NO_HTTP_COVERAGE: -1,
  ACTIVE_IDENTITY_REQUEST: -2,
  ACTIVE_SESSION: -3,
  VALIDATION_ISSUE: -4,
  NATIVE_IDENTITY_REQUEST: -5,
  LOGGING_DISABLED_OR_MISSING_API_KEY: -6,
  TOO_MANY_REQUESTS: 429,
} as const;

const names: Record<number, string> = Object.fromEntries(
  Object.entries(codes).map(([name, code]) => [code, name]),
);

/** How the service answers identity calls: from name to number, and back. */
export const HTTPCode = { ...codes, ...names };
