/**
 * Holds the text ids for adding, naming and reloading gift and prepaid cards.
 */
export const ADD_PREPAID_CARD_ID = 'addPrepaidCard';
export const ADD_NEW_GIFT_CARD_TRANSLATION_ID = 'addNewPaymentMethodGiftCard.vn';
export const GIFT_CARD_ALIAS_ID = 'cardAlias.zmr';
export const CARD_ALIAS_TRANSLATION_ID = 'gift';
export const RELOAD_EXPLANATION_TRANSLATION_ID = 'reloadExplanation';
