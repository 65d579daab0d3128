export const possibleTypes = {
  "AddPaymentMethodResult": [
    "AddPaymentMethodSuccess",
    "ThreeDsChallenge",
    "ThreeDsFrictionless"
  ],
  "LoyaltyBenefit": [
    "LoyaltyBenefitReference",
    "LoyaltyBenefitSwap"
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
