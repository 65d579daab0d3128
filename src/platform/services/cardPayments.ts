import { HttpError, requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

export interface EnteredCard {
  number: string;
  expiryMonth: number;
  /** Two digits. */
  expiryYear: number;
  cvc: string;
}

/** The service has refused the card. After any other error the outcome is unknown. */
export class CardRefusal extends Error {
  override name = 'CardRefusal';
  readonly code: string;

  constructor(code: string) {
    super(`The card was refused: ${code}`);
    this.code = code;
  }
}

const REFUSED = 402;

let account: { address?: string; publishableKey?: string } = {};

/** The service that keeps debit cards and charges them. Card numbers go to it, and never to our servers. */
export function initCardPayments(settings: typeof account) {
  account = settings;
}

async function confirm<Answer>(intents: string, body: object): Promise<Answer> {
  const { address, publishableKey } = account;
  if (!address) {
    reportMissingAddress('card payments', 'debit cards can be neither saved nor charged');
    throw new CardRefusal('unavailable');
  }
  const headers = { authorization: `Bearer ${publishableKey}` };
  return requestJson<Answer>(`${address}/v1/${intents}/confirm`, { headers, body }).catch((error) => {
    const isRefusal = error instanceof HttpError && error.status === REFUSED;
    throw isRefusal ? new CardRefusal((error.body as { code: string }).code) : error;
  });
}

export const confirmSetupIntent = (clientSecret: string, card: EnteredCard) =>
  confirm<{ cardId: string }>('setup_intents', { clientSecret, card });

/** Can safely be repeated: the payment is charged only once, and later calls return its result. */
export const confirmPayment = (clientSecret: string) =>
  confirm<{ status: 'succeeded' | 'processing' }>('payment_intents', { clientSecret });
