export const GIFT_CARD_NUMBER_TRANSLATION_ID = 'myGiftCard';
export const ADD_PREPAID_CARD = 'addPrepaidCard.vq';
