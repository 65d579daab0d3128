/*
 * Sets out what guests can get for their points, grouped for display and also as one flat list by
 * price. `tierCategories` is the source; `tiers` is derived from it once, when the module loads,
 * and `findTier` searches that list. The birthday reward has the shape of a tier but stands
 * outside both. `rewardIdOf` works for either, giving `reward-tier-doughnut` or
 * `reward-birthday-treat`.
 */
import type { Text } from '../menu/rows.ts';
import { singleDoughnuts } from './offers.ts';
import type { TierRow } from './rows.ts';

/**
 * No row below has this id, so `findTier` gives undefined for it and code that meets it must
 * handle it apart.
 */
export const BANK_TIER_ID = 'tier-bank';

/**
 * Entries are ids of items or of drinks without a size, such as `latte`, which leaves the size to
 * the guest. They are written out by hand, except for the doughnuts, so a new bagel or sandwich
 * has to be added here to be paid for with points.
 */
export const tierCategories: readonly {
  id: string;
  name: Text;
  description: Text;
  /**
   * Needn't be in order of points across categories: bakery at 450 stands before coffee at 400
   * here, and `tiers` sorts them to 300, 400, 450, 800, 1000, 1800.
   */
  tiers: readonly TierRow[];
}[] = [
  {
    id: 'tiers-treats',
    name: { en: 'Treats', fr: 'Gâteries' },
    description: { en: 'The quickest way to something sweet.', fr: 'Le plus court chemin vers une douceur.' },
    tiers: [
      {
        id: 'tier-doughnut',
        points: 300,
        name: { en: 'Doughnuts and cookies', fr: 'Beignes et biscuits' },
        description: { en: 'Any single doughnut or cookie.', fr: 'Un beigne ou un biscuit au choix.' },
        picture: 'birthday-sprinkle',
        entries: [...singleDoughnuts, 'chocolate-chunk-cookie', 'oat-raisin-cookie'],
      },
      {
        id: 'tier-bakery',
        points: 450,
        name: { en: 'Bagels and baked goods', fr: 'Bagels et viennoiseries' },
        description: {
          en: 'A bagel, muffin, croissant or cinnamon roll.',
          fr: 'Un bagel, un muffin, un croissant ou une brioche.',
        },
        picture: 'butter-croissant',
        entries: [
          ...['everything-bagel', 'sesame-bagel', 'cinnamon-raisin-bagel'],
          ...['butter-croissant', 'blueberry-muffin', 'carrot-muffin', 'cinnamon-roll'],
        ],
      },
    ],
  },
  {
    id: 'tiers-drinks',
    name: { en: 'Drinks', fr: 'Boissons' },
    description: { en: 'In any size you like.', fr: 'Dans le format de votre choix.' },
    tiers: [
      {
        id: 'tier-coffee',
        points: 400,
        name: { en: 'Coffee and tea', fr: 'Café et thé' },
        description: {
          en: 'Brewed coffee, hot or iced, or a tea.',
          fr: 'Un café filtre, chaud ou glacé, ou un thé.',
        },
        picture: 'house-coffee',
        entries: ['house-coffee', 'midnight-roast', 'iced-coffee', 'earl-grey', 'mint-tea'],
      },
      {
        id: 'tier-latte',
        points: 800,
        name: { en: 'Lattes and specialty drinks', fr: 'Lattés et boissons de spécialité' },
        description: {
          en: 'Any espresso drink, chai, cold brew or smoothie.',
          fr: 'Une boisson à l’espresso, un chai, un café infusé à froid ou un frappé.',
        },
        picture: 'latte',
        entries: [
          ...['latte', 'cappuccino', 'maple-oat-latte', 'mocha', 'iced-caramel-latte'],
          ...['chai-latte', 'cold-brew', 'mango-smoothie'],
        ],
      },
    ],
  },
  {
    id: 'tiers-meals',
    name: { en: 'Meals', fr: 'Repas' },
    description: { en: 'Worth saving up for.', fr: 'Ça vaut la peine d’attendre.' },
    tiers: [
      {
        id: 'tier-breakfast',
        points: 1000,
        name: { en: 'Breakfast sandwiches', fr: 'Sandwichs déjeuner' },
        description: { en: 'An egg muffin, bagel or wrap.', fr: 'Un muffin, un bagel ou un roulé aux œufs.' },
        picture: 'maple-bacon-muffin',
        entries: ['maple-bacon-muffin', 'sausage-bagel', 'farmhouse-wrap'],
      },
      {
        id: 'tier-lunch',
        points: 1800,
        name: { en: 'Sandwiches and wraps', fr: 'Sandwichs et roulés' },
        description: {
          en: 'Any sandwich or wrap from the lunch menu.',
          fr: 'Un sandwich ou un roulé du menu du midi.',
        },
        picture: 'turkey-club',
        entries: ['turkey-club', 'grilled-cheese', 'pesto-chicken', 'blt', 'chipotle-wrap', 'garden-wrap'],
      },
    ],
  },
];

/** Cheapest first. */
export const tiers = tierCategories
  .flatMap((category) => category.tiers)
  .toSorted((a, b) => a.points - b.points);

/**
 * Searches the tiers of all categories together, so an id must be unique among them all, or the
 * cheaper row hides the other. Null, undefined and unknown ids give undefined. So does
 * `birthday-treat`, which is kept out of the list because its 0 points would otherwise make it the
 * cheapest tier.
 */
export const findTier = (id: string | null | undefined) => tiers.find((tier) => tier.id === id);

/** A reward for the guests who were given it. */
export const birthdayReward: TierRow = {
  id: 'birthday-treat',
  points: 0,
  name: { en: 'Your birthday doughnut', fr: 'Votre beigne d’anniversaire' },
  description: { en: 'With sprinkles, of course.', fr: 'Avec des confettis, bien sûr.' },
  picture: 'birthday-sprinkle',
  entries: ['birthday-sprinkle'],
};

/** The content system's id of the reward that goes with a tier. */
export const rewardIdOf = ({ id }: TierRow) => `reward-${id}`;
