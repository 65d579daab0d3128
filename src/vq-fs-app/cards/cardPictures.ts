import creditBackEn from './images/credit-back-en.png';
import creditBackFr from './images/credit-back-fr.png';
import credit from './images/credit-front.png';
import everydayBackEn from './images/everyday-back-en.png';
import everydayBackFr from './images/everyday-back-fr.png';
import everyday from './images/everyday-front.png';
import inactive from './images/inactive.png';

/** Width by height. */
export const CARD_RATIO = 1.58;

/** Drawn by `tools/pictures/drawMoneyPictures.ts`. */
export const cardPictures = {
  everyday,
  credit,
  inactive,
  maskedBack: {
    deposit: { en: everydayBackEn, fr: everydayBackFr },
    credit: { en: creditBackEn, fr: creditBackFr },
  },
};
