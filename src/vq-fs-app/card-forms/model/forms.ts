import { withReverse } from '@/core/utils/general';

export const FormType = withReverse({
  CreateCard: 0,
  ActivateCard: 1,
  ChangePin: 2,
  ResetPin: 3,
  CreateCreditCard: 4,
} as const);
export type FormType = 0 | 1 | 2 | 3 | 4;

export const formPaths: Record<FormType, (language: string) => string> = {
  [FormType.CreateCard]: (language) => `/v1/forms/card/${language}-CA/prepaid`,
  [FormType.ActivateCard]: (language) => `/v1/forms/card/${language}-CA/activation`,
  [FormType.ChangePin]: (language) => `/v1/forms/card/${language}-CA/pin`,
  [FormType.ResetPin]: (language) => `/v1/forms/card/${language}-CA/pin-reset`,
  [FormType.CreateCreditCard]: (language) => `/v1/forms/card/${language}-CA/credit`,
};

/** The `type` under which each form reports. */
const REPORT_TYPES: Record<FormType, string> = {
  [FormType.CreateCard]: 'CARD_CREATION',
  [FormType.ActivateCard]: 'CARD_ACTIVATION',
  [FormType.ChangePin]: 'PIN_CHANGE',
  [FormType.ResetPin]: 'PIN_RESET',
  [FormType.CreateCreditCard]: 'CARD_CREATION',
};

/** How a form went. Nothing for any other message, and while the page still works. */
export function readOutcome(formType: FormType, message: unknown) {
  const { type, loading, success } = (message ?? {}) as Record<string, unknown>;
  if (type !== REPORT_TYPES[formType] || loading !== false || typeof success !== 'boolean') return undefined;
  return success ? 'success' : 'failure';
}

/** Passes on messages from the form's own origin. Other frames could post to the same window. */
export const getPageScript = (formOrigin: string) => `
  window.addEventListener('message', function (event) {
    if (event.origin === ${JSON.stringify(formOrigin)}) window.ReactNativeWebView.postMessage(JSON.stringify(event.data));
  });
  true;`;
