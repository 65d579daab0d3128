interface Subscription {
  remove(): void;
}

export interface ApplePaySheetRequest {
  countryCode: string;
  currencyCode: string;
  /** Dollars, as the prices. */
  total: number;
  payeeName: string;
  merchantId: string;
  itemLabel: string;
  cartLabels?: string[];
  cartPrices?: number[];
}

export interface ApplePayAuthorization {
  /** Both are JSON texts. */
  paymentData?: string;
  billingInformation?: string;
  paymentType?: string;
  displayName?: string;
}

export interface ApplePayModule {
  isSupported(): boolean;
  canMakePayments(request: { networks: string[] }): Promise<{ available?: boolean; hasCards?: boolean }>;
  /** Shows the sheet. What comes of it is told to the listeners. */
  makePaymentRequest(request: ApplePaySheetRequest): void | Promise<void>;
  addPaymentAuthorizationListener(listener: (event: { data?: ApplePayAuthorization }) => void): Subscription;
  addPaymentAuthorizationClosedListener(listener: () => void): Subscription;
}

export interface GooglePayCheck {
  networks: string[];
  environment?: string;
}

export interface GooglePaySheetRequest {
  gateway: string;
  gatewayMerchantId: string;
  countryCode: string;
  currencyCode: string;
  /** Dollars. */
  total: string;
  itemLabel: string;
  payeeName: string;
}

export interface GooglePayMethodData {
  description: string;
  info: {
    cardNetwork: string;
    billingAddress: Partial<
      Record<'address1' | 'locality' | 'administrativeArea' | 'postalCode' | 'countryCode', string>
    >;
  };
  /** The token is a JSON text. */
  tokenizationData: { token: string };
}

/** With neither member, the guest paid nothing. */
export interface GooglePayAnswer {
  paymentMethodData?: GooglePayMethodData;
  error?: unknown;
}

/** Answers in JSON texts. */
export interface GooglePayModule {
  canMakePayments(request: GooglePayCheck): Promise<string>;
  makePaymentRequest(request: GooglePaySheetRequest): Promise<string>;
}
