const merchants = (name: string) => ({ ca: `${name}-ca`, us: `${name}-us` });

/** The card processors and wallets as the local servers stand in for them, under the services' address. */
export const localPaymentConfig = (services: string) => ({
  orbital: { url: `${services}/page-encryption`, subscriberId: 'kelm-local', pieFormat: '64', mode: 'eFPE' },
  worldPay: {
    url: `${services}/worldpay`,
    apiMerchantIdentifier: 'kelm-local',
    signingSecret: 'local',
    profileId: 'kelm-cards',
  },
  apple: {
    merchantId: 'merchant.example.kelmdallowby.orders',
    prepaidMerchantId: 'merchant.example.kelmdallowby.cards',
    paymentsNetworks: ['AmEx', 'Discover', 'MasterCard', 'Visa'],
  },
  google: {
    paymentsEnvironment: 'TEST',
    paymentsNetworks: ['AMEX', 'DISCOVER', 'MASTERCARD', 'VISA'],
    paymentsGateway: 'example',
    prepaidPaymentsGateway: 'example',
    paymentsGatewayMerchantId: merchants('orders'),
    prepaidPaymentsGatewayMerchantId: merchants('cards'),
  },
});

/** Members of the configuration value "urls". */
export const localPaymentUrls = (services: string) => ({
  firstData: `${services}/card-vault`,
  giftCardShop: `${services}/gift-card-shop`,
  corporateGiftCardShop: `${services}/gift-card-shop/business`,
});
