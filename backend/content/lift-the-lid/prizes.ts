/*
 * Tabulates what a guest can win in the draw and how each prize is handed over. A row pairs what
 * the guest reads with `gives`, whose `kind` says what must be credited. For an `offer`,
 * `couponId` leads on to a row of the loyalty coupons.
 */
import type { Text } from '../menu/rows.ts';

export interface PrizeRow {
  key: string;
  name: Text;
  picture: string;
  /** Where the guest finds it once it is claimed. */
  whereItIs: Text;
  /** How many of a hundred rolls win it. */
  lots: number;
  /**
   * Code that switches on `kind` can read just the field of that branch; `code` carries no value
   * of its own.
   */
  gives:
    | { kind: 'offer'; couponId: string }
    | { kind: 'points'; points: number }
    | { kind: 'kelmCard'; cents: number }
    | { kind: 'code' };
}

/**
 * The CAN key has no suffix, so a key can't be built by appending the country.
 */
export const ballotKeys = { CAN: 'win-daily-draw-ballot', USA: 'win-daily-draw-ballot-USA' };

const amongOffers = {
  en: 'It’s waiting among your offers. Activate it before you order.',
  fr: 'Votre prix vous attend dans vos offres. Activez-le avant de commander.',
};

/**
 * The lots add up to 2 + 4 + 14 + 12 + 18 = 50, so half of a hundred rolls win nothing. Keep the
 * sum at 100 or less. Names repeat the amounts in `gives`: 2500 cents is the $25 of the KelmCard.
 */
export const prizes: readonly PrizeRow[] = [
  {
    key: 'win-wireless-earbuds',
    name: { en: 'Wireless earbuds', fr: 'Des écouteurs sans fil' },
    picture: 'prize-earbuds',
    whereItIs: {
      en: 'Use this code to have them sent to you. We’ve also emailed it to {{email}}.',
      fr: 'Ce code vous permet de les faire livrer. Nous l’avons aussi envoyé à {{email}}.',
    },
    lots: 2,
    gives: { kind: 'code' },
  },
  {
    key: 'win-25-kelmcard',
    name: { en: 'A $25 KelmCard', fr: 'Une KelmCard de 25\u00a0$' },
    picture: 'prize-kelmcard',
    whereItIs: {
      en: 'The money is on your KelmCard, ready for your next order.',
      fr: 'Le montant est sur votre KelmCard, prêt pour votre prochaine commande.',
    },
    lots: 4,
    gives: { kind: 'kelmCard', cents: 2500 },
  },
  {
    key: 'win-coffee',
    name: { en: 'A free coffee', fr: 'Un café gratuit' },
    picture: 'prize-coffee',
    whereItIs: amongOffers,
    lots: 14,
    gives: { kind: 'offer', couponId: 'prize-coffee' },
  },
  {
    key: 'win-donut',
    name: { en: 'A free doughnut', fr: 'Un beigne gratuit' },
    picture: 'prize-doughnut',
    whereItIs: amongOffers,
    lots: 12,
    gives: { kind: 'offer', couponId: 'prize-doughnut' },
  },
  {
    key: 'win-50-points',
    name: { en: '50 bonus points', fr: '50 points en prime' },
    picture: 'prize-points',
    whereItIs: { en: 'We’ve added them to your points.', fr: 'Nous les avons ajoutés à vos points.' },
    lots: 18,
    gives: { kind: 'points', points: 50 },
  },
];

/**
 * Gives undefined for a missing or unknown key. The match is exact.
 */
export const findPrize = (key: string | undefined) => prizes.find((prize) => prize.key === key);
