// The texts under which the log groups what the container's logger reports: one for each kind of record.

export const ERRORS = {
  FEATURE_FLAG_ERROR: 'A feature flag could not be read',
  MARKETING_CARDS_ERROR: 'The marketing cards could not be loaded',
  OFFER_ACTIVATION_ERROR: 'Activating an offer was answered with an error',
  OFFER_QUICK_ACTION_FETCH_ERROR: 'The offers of the quick actions could not be loaded',
  UNHANDLED_DEEP_LINK: 'A deep link led to no screen',
  WEATHER_ERROR: 'The weather could not be read',
} as const;

export const WARNINGS = { OFFER_ACTIVATION_FAILURE: 'An offer was not activated' } as const;

export const EVENTS = { OFFER_ACTIVATED: 'An offer was activated' } as const;
