/*
 * Logs presses on the cart's buttons as click events that differ only in their text. `logButton`
 * fixes the text first and returns a function that takes `logORXEvent` at the time of logging.
 */
import { type AnalyticsContextValue, CustomEventNames, EventTypes } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames } from '@/core/analytics/eventVocabulary';

const logButton =
  (text: string) =>
  ({ logORXEvent }: Pick<AnalyticsContextValue, 'logORXEvent'>) =>
    logORXEvent({
      name: CustomEventNames.CLICK_EVENT,
      type: EventTypes.Other,
      attributes: { component: ClickEventComponentNames.BUTTON, text },
    });

export const logCartContinue = logButton('Continue in Cart');
export const logCartPlaceOrder = logButton('Place Secure Order');
export const logCartContinueOrder = logButton('Continue');
