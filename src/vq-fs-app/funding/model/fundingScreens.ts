/*
 * Names the screens of the funding sheet and ties each to the data it needs.
 */
import type { FundingMethod, SavedDebitCard } from '../../api/table/banking/funding';

export const FundingScreens = {
  AddFund: 'AddFund',
  DebitCard: 'DebitCard',
  AmountSelect: 'AmountSelect',
  PaymentMethod: 'PaymentMethod',
  Confirmation: 'Confirmation',
} as const;

/** The sheet has no history, so what a later screen needs travels with the request for it. */
interface Payloads {
  AddFund: { fundingMethod: FundingMethod[]; showAddCard: boolean };
  DebitCard: {
    addingPaymentMethod: boolean;
    fundingMethod: FundingMethod[];
    selectedCardIndex?: string;
    cardsPayload?: SavedDebitCard[];
  };
  /**
   * May be left empty: `screenFor` then takes debit as the type and an empty list of methods.
   */
  AmountSelect: { paymentType?: FundingMethod; selectedCardParam?: string; fundingMethods?: FundingMethod[] };
  PaymentMethod: { cardId: string; cards: SavedDebitCard[]; fundingMethods: FundingMethod[] };
  Confirmation: {
    /** In dollars. */
    value: string;
    selectedCardParam: SavedDebitCard;
    onSuccess?: () => void;
    fundingMethods: FundingMethod[];
  };
}

/**
 * Makes a union with one member per screen, so a check of `screen` also narrows `payload`, and a
 * payload meant for another screen doesn't compile.
 */
export type FundingScreenRequest = {
  [Screen in keyof Payloads]: { screen: Screen; payload: Payloads[Screen] };
}[keyof Payloads];
