import { getApplePayModule } from './walletModules';
import type { ApplePayAuthorization, ApplePaySheetRequest } from './walletTypes';

function requireModule() {
  const wallet = getApplePayModule();
  if (!wallet) throw new Error('This build has no Apple Pay module');
  return wallet;
}

export const isSupported = () => getApplePayModule()?.isSupported() ?? false;

export const canMakePayments = async (request: { networks: string[] }) =>
  requireModule().canMakePayments(request);

/**
 * Shows the sheet. Resolves to the authorisation, or to undefined if the guest or the caller closes the sheet;
 * rejects if the native module fails. With `waitsForData`, an empty authorisation is ignored.
 */
export async function requestAuthorization(
  request: ApplePaySheetRequest,
  signal?: AbortSignal,
  { waitsForData = false } = {},
) {
  const wallet = requireModule();
  const subscriptions: { remove(): void }[] = [];
  return new Promise<{ data?: ApplePayAuthorization } | undefined>((resolve, reject) => {
    const close = () => resolve(undefined);
    signal?.addEventListener('abort', close);
    subscriptions.push(
      wallet.addPaymentAuthorizationClosedListener(close),
      wallet.addPaymentAuthorizationListener((event) => {
        if (event.data || !waitsForData) resolve(event);
      }),
    );
    Promise.resolve(wallet.makePaymentRequest(request)).catch(reject);
  }).finally(() => {
    for (const subscription of subscriptions) subscription.remove();
  });
}
