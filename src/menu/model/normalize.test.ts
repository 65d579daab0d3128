/*
 * Checks the steps that make raw content usable: merging two answers, correcting nested kinds,
 * completing modifiers, and leaving out what isn't published. One test carries the result on into
 * a picker's choice, and the last covers `parseData`.
 */
import { item, itemOption, modifier, picker, rungUpAs, VENDOR } from '#tests/menuFixtures';
import { parseData } from './contentFields';
import { mergeDeeply, toMenuObject } from './normalize';
import { computeSelectedOption } from './pickers';

it('merges two answers entry by entry', () => {
  const content = { name: 'Latte', options: [{ _key: 'a', amount: 1 }], image: null };
  // The second answer has no `_key`, so the first one's stays; its `amount` of 2 wins over 1, and
  // `image` remains null because the second says nothing about it.
  expect(mergeDeeply(content, { options: [{ amount: 2, plu: '7' }] })).toEqual({
    ...content,
    options: [{ _key: 'a', amount: 2, plu: '7' }],
  });
});

it('gives nested records their kinds, and modifiers the name and code of what they multiply', () => {
  const underlying = { name: { locale: 'ice' }, ...rungUpAs({ pluType: 'constantPlu', constantPlu: '9' }) };
  const modifierMultiplier = { multiplier: 2, prefix: { locale: 'Extra' }, modifier: underlying };
  const raw = modifier('ice', {
    _type: 'other' as never,
    name: null,
    vendorConfigs: null,
    modifierMultiplier,
  });
  // The frozen modifier would make any write to it throw, so this also shows that the input is
  // copied.
  const options = [itemOption('ice', []), itemOption('ice', [Object.freeze(raw)])];
  // The null choice for `large` must vanish, leaving one option.
  const document = picker(['size'], { small: item('tea', { options }), large: null as never });

  const ice = { _type: 'itemOptionModifier', name: { locale: 'Extra ice' }, multiplier: 2, quantity: 1 };
  expect(toMenuObject(document)).toMatchObject({
    options: [
      { option: { options: [{ options: [{ ...ice, vendorConfigs: { [VENDOR]: { constantPlu: '9' } } }] }] } },
    ],
  });
  expect(toMenuObject({ _type: 'offer' })).toBeNull();
});

it('leaves the choice between a picker’s values to the aspects that are published', () => {
  const coffee = picker(['size', 'heat'], { 'small hot': item('hot'), 'small iced': item('iced') });
  // Unpublishes the first aspect, size, in each option, so that heat alone has to decide.
  for (const { pickerItemMappings } of coffee.options ?? [])
    Object.assign(pickerItemMappings?.[0] ?? {}, { pickerAspect: null });
  expect(computeSelectedOption({ heat: 'iced' }, toMenuObject(coffee))).toMatchObject({ _id: 'iced' });
});

it('takes a record’s texts only when none is missing', () => {
  const text = (locale: string) => ({ __typename: 'LocaleString', locale });
  type Modal = { header: string; body: string };
  // `_key` is no localized record and so doesn't appear in the result.
  expect(parseData<Modal>({ _key: 'k', header: text('H'), body: text('B') }, ['header', 'body'])).toEqual({
    header: 'H',
    body: 'B',
  });
  // An empty body counts as missing, and the good header is given up with it.
  expect(parseData<Modal>({ header: text('H'), body: text('') }, ['header', 'body'])).toBeNull();
});
