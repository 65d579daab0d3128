/*
 * Checks how cart lines are told to a recommendation engine, and which source then supplies the
 * suggestions.
 */
import { cartLine } from '#tests/cartFixtures';
import { chooseUpsellSource, getUpsellProduct } from './upsell';

it('describes a combo to the engine by the items of its visible slots', () => {
  const slot = (id: string, fields = {}) =>
    cartLine('slot', { type: 'ComboSlot', children: [cartLine(id)], ...fields });
  const children = [slot('tea'), slot('lid', { uiPattern: 'hidden' })];
  // The 2 stays on the combo while the tea counts per single combo; the null entry adds nothing.
  expect(getUpsellProduct([cartLine('combo', { type: 'Combo', quantity: 2, children }), null])).toEqual([
    { id: 'combo', quantity: 2, sublevelItems: [{ id: 'tea', quantity: 1 }] },
  ]);
});

it.each([
  [{}, 'chef'],
  [{ isChefDeprecated: true }, 'embercast'],
  [{ engine: 'Sanity' }, 'menu'],
  [{ isAuthenticated: false, isSignUpAfterCart: true }, 'menu'],
  [{ isAuthenticated: false }, undefined],
  [{ storeNumber: '' }, undefined],
])('takes suggestions with %j from %s, unless the build forces the menu’s', (changes, source) => {
  // The untouched settings lead to 'chef', so each row shows what its change does; the capitals
  // show that case is ignored.
  const settings = { isAuthenticated: true, storeNumber: '1', engine: 'EMBER_CAST', ...changes };
  expect(chooseUpsellSource(settings, false)).toBe(source);
  expect(chooseUpsellSource(settings)).toBe('menu');
});
