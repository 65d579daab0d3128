import credit from './images/credit-front.png';
import everyday from './images/everyday-front.png';
import inactive from './images/inactive.png';
import maskedBackEn from './images/masked-back-en.png';
import maskedBackFr from './images/masked-back-fr.png';

/** Width by height. */
export const CARD_RATIO = 1.58;

/** Drawn by `tools/pictures/drawMoneyPictures.ts`. */
export const cardPictures = {
  everyday,
  credit,
  inactive,
  maskedBack: { en: maskedBackEn, fr: maskedBackFr },
};
