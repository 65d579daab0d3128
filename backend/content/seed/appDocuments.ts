import { GIFTS } from '../../world/gifts.ts';
import { blocks, type ContentDocument, localePicture, picture, text } from '../documents.ts';

/** Pictures and small print that screens all over the app show. */
export const appDocuments: readonly ContentDocument[] = [
  { _id: 'app-data', _type: 'appData' },
  {
    _id: 'feature-layout',
    _type: 'featureLayout',
    giftCardTextImage: localePicture('gift-card-label'),
    giftCardImage: localePicture('gift-card'),
    defaultHeroImage: localePicture('scene-counter'),
    appleWalletImage: localePicture('wallet-pass'),
    googlePayImage: localePicture('wallet-pass'),
    geolocationModalImage: localePicture('map'),
    loadingGraphics: {
      cartInitialLoader: {
        desktopGraphic: picture('packing-bag'),
        mobileGraphic: picture('packing-bag'),
        title: text('One moment', 'Un instant'),
        text: text('Packing your bag …', 'Nous préparons votre sac …'),
      },
    },
  },
  {
    _id: 'feature-disclaimers',
    _type: 'featureDisclaimers',
    calorie: blocks(
      'Adults and youth (ages 13 and older) need an average of 2,000 calories a day, and children (ages 4 to 12) an average of 1,500. Individual needs vary.',
      'Les adultes et les jeunes (13 ans et plus) ont besoin en moyenne de 2 000 calories par jour, et les enfants (4 à 12 ans), de 1 500. Les besoins de chacun varient.',
    ),
    superUpsell: blocks(
      'Make it a combo and the drink costs less.',
      'En combo, la boisson coûte moins cher.',
    ),
    itemAvailability: text(
      'Choose a restaurant to see prices and what it has today.',
      'Choisissez un restaurant pour voir ses prix et ce qu’il offre aujourd’hui.',
    ),
    images: text(
      'Pictures show how we like to serve it. Yours may look a little different.',
      'Image à titre indicatif. Le produit servi peut différer.',
    ),
    communicationPreferencesBlock: blocks(
      'Choose what you hear from us, and how. You can change your mind at any time. More in our [privacy policy](/privacy-policy).',
      'Choisissez ce que vous recevez de nous, et comment. Vous pouvez changer d’avis en tout temps. Consultez notre [politique de confidentialité](/politique-de-confidentialite).',
    ),
    deliveryDisclaimer: text(
      'Prices for delivery are higher than at the counter. Fees apply.',
      'Les prix en livraison sont plus élevés qu’au comptoir. Des frais s’appliquent.',
    ),
    deliveryLogo: localePicture('courier'),
    offers: text(
      'One offer an order. Offers can’t be combined or exchanged for cash.',
      'Une offre par commande. Les offres ne peuvent être combinées ni échangées contre de l’argent.',
    ),
  },
  {
    _id: 'feature-beeper',
    _type: 'featureBeeperModal',
    beeperModalTitle: text('Take a beeper', 'Prenez un téléavertisseur'),
    beeperModalImage: localePicture('beeper'),
    beeperModalBody: text(
      'Pick one up at the counter and enter its number, and we’ll bring your order to your table.',
      'Prenez-en un au comptoir et entrez son numéro : nous apporterons votre commande à votre table.',
    ),
    beeperButtonText: text('I have one', 'J’en ai un'),
  },
  {
    _id: 'feature-geolocation-map-markers',
    _type: 'featureGeolocationMapMarkers',
    driverIcon: localePicture('driver'),
  },
  {
    _id: 'feature-geolocation-modal',
    _type: 'featureGeolocationModal',
    header: text('Find the nearest restaurant', 'Trouvez le restaurant le plus proche'),
    body: text(
      'Share your location and we’ll show what is open around you.',
      'Partagez votre position et nous vous montrerons ce qui est ouvert autour de vous.',
    ),
  },
  {
    _id: 'feature-gift',
    _type: 'featureGift',
    gifts: GIFTS.map(({ giftId, points, en, fr }) => ({
      giftId,
      points,
      name: text(en, fr),
      image: localePicture(giftId),
    })),
    legalCopy: text(
      'The points leave your account when you send the gift, and can’t be returned.',
      'Les points sont retirés de votre compte à l’envoi du cadeau et ne sont pas remboursables.',
    ),
  },
  { _id: 'feature-offers', _type: 'featureOffers' },
  {
    _id: 'offer-price',
    _type: 'placeholderField',
    fieldId: 'offerPrice',
    path: 'config.offerPrice',
    formatter: 'currency',
  },
];
