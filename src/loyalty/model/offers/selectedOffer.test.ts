/*
 * Checks that the cart line of an offer carries names in one language at each depth.
 */
import { createOfferCartEntry } from './selectedOffer';

it('names an offer’s item and what is in it in the guest’s language', () => {
  // The test picks no modifier itself, so mayo is marked as a default, in a group that has
  // `injectDefaultSelection`.
  const mayo = {
    _key: 'mayo',
    default: true,
    modifierMultiplier: { modifier: { name: { en: 'Mayo', fr: 'Mayonnaise' } } },
  };
  const sauces = {
    _key: 'sauces',
    name: { en: 'Sauces', fr: 'Sauces' },
    injectDefaultSelection: true,
    options: [mayo],
  };
  const option = {
    _id: 'wrap',
    _type: 'item',
    name: { en: 'Egg wrap', fr: 'Roulé aux œufs' },
    options: [sauces],
  };
  expect(createOfferCartEntry({ _id: 'offer', option }, 'fr')).toMatchObject({
    name: 'Roulé aux œufs',
    children: [{ name: 'Sauces', children: [{ name: 'Mayonnaise' }] }],
  });
});
