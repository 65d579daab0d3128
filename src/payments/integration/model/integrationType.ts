/** The processors that the newer payment screens are written for, as the gateway names them. */
export const PaymentIntegrationType = {
  FIRSTDATA: 'FIRSTDATA',
  ORBITAL: 'CHASE_ORBITAL',
  WORLDPAY: 'WORLDPAY',
} as const;
export type PaymentIntegrationType = (typeof PaymentIntegrationType)[keyof typeof PaymentIntegrationType];
