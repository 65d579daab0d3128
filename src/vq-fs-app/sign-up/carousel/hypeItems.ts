/*
 * Builds the carousel's pages from a fixed order of keys, joining each picture to its copy.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Copy } from '../../copy/copy';

const pictures = {
  cards: require('./images/cards.png'),
  welcomeOffer: require('./images/welcomeOffer.png'),
  sendMoney: require('./images/sendMoney.png'),
};

/**
 * This is the order on screen. Each key must also exist in `pictures` and in the copy.
 */
const PAGES = ['cards', 'welcomeOffer', 'sendMoney'] as const;

/**
 * The place in the full list, 1. It points to the offer only while that page is enabled.
 */
export const WELCOME_OFFER_INDEX = PAGES.indexOf('welcomeOffer');

/** The carousel's pages. Their pictures hold no words, so they serve every language. */
export const getHypeItemData = (copy: Copy, welcomeOfferEnabled: boolean) =>
  PAGES.filter((key) => welcomeOfferEnabled || key !== 'welcomeOffer').map((key) => ({
    key,
    imageSource: pictures[key] as ImageSourcePropType,
    ...copy.signUpCarousel[key],
  }));
