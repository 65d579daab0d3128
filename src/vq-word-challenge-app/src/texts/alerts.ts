/*
 * Looks up an alert's title, body and button for a kind of error.
 */
import { customT } from './i18n';

/**
 * The values are parts of text keys, as in `alerts.userError.title`; change both together.
 */
export const ErrorTypeEnum = {
  EventExpired: 'eventExpired',
  FailedRequest: 'failedRequest',
  UserError: 'userError',
} as const;
export type ErrorType = (typeof ErrorTypeEnum)[keyof typeof ErrorTypeEnum];

export const getHeaderTranslationByErrorType = (kind: ErrorType) => customT(`alerts.${kind}.title`);
export const getBodyTranslationByErrorType = (kind: ErrorType) => customT(`alerts.${kind}.body`);
export const getButtonTranslationByErrorType = (kind: ErrorType) => customT(`alerts.${kind}.button`);
