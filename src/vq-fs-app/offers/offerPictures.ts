import flicklanePostEn from './images/flicklane-post-en.png';
import flicklanePostFr from './images/flicklane-post-fr.png';
import flicklanePreEn from './images/flicklane-pre-en.png';
import flicklanePreFr from './images/flicklane-pre-fr.png';
import transoraEn from './images/transora-en.png';
import transoraFr from './images/transora-fr.png';
import welcomeEn from './images/welcome-en.png';
import welcomeFr from './images/welcome-fr.png';

/** Drawn by `tools/pictures/drawMoneyPictures.ts`. */
export const offerPictures = {
  flicklanePreSignUp: { en: flicklanePreEn, fr: flicklanePreFr },
  flicklanePostSignUp: { en: flicklanePostEn, fr: flicklanePostFr },
  welcome: { en: welcomeEn, fr: welcomeFr },
  transora: { en: transoraEn, fr: transoraFr },
};
