export const possibleTypes = {
  "AddPaymentMethodResult": [
    "AddPaymentMethodSuccess",
    "ThreeDsChallenge",
    "ThreeDsFrictionless"
  ],
  "MenuEntityWithHours": [
    "Entity"
  ],
  "StoredPaymentMethod": [
    "PayPalFastStoredPaymentMethod",
    "PrepaidStoredPaymentMethod",
    "SchemeStoredPaymentMethod"
  ]
};
