export interface LoyaltyCard {
  barcode: string;
  cardId: string;
  /** The servers round its orders up for charity. */
  donationUpcharge?: boolean | null;
}

const group = [/\w/, /\w/, /\w/, /\w/];
export const maskArray = [...group, '-', ...group, '-', ...group];
export const CARD_ID_LENGTH = 12;

export const cleanLoyaltyCardId = (text?: string | null) => text?.replace(/[^A-Za-z0-9]/g, '') ?? '';

/** In groups of four, as it is printed on a plastic card. */
export const generateCardIdLabel = (cardId: string) =>
  cleanLoyaltyCardId(cardId).replace(/(.{4})(?=.)/g, '$1-');
