/*
 * Puts questions to the native Google Pay module and parses the JSON text it answers with. Both
 * requests share one helper, so callers look at `error` and need no catch.
 */
import { getGooglePayModule } from './walletModules';
import type { GooglePayAnswer, GooglePayCheck, GooglePayModule, GooglePaySheetRequest } from './walletTypes';

export { isGooglePaySupported as isSupported } from './walletModules';

/** Never fails: a missing module, its failure and an unreadable answer all come back as `error`. */
async function ask<Result>(
  question: (wallet: GooglePayModule) => Promise<string>,
): Promise<{ result?: Result; error?: unknown }> {
  try {
    const wallet = getGooglePayModule();
    if (!wallet) throw new Error('This build has no Google Pay module');
    // The `await` must stay inside the `try`, or a rejected question would escape the `catch`. The
    // text "false" becomes the result `false`, not an error.
    return { result: JSON.parse(await question(wallet)) };
  } catch (error) {
    return { error };
  }
}

export const canMakePayments = (request: GooglePayCheck) =>
  ask<boolean>((wallet) => wallet.canMakePayments(request));

export const makePaymentRequest = (request: GooglePaySheetRequest) =>
  ask<GooglePayAnswer>((wallet) => wallet.makePaymentRequest(request));
