/*
 * Checks that a stored combo line takes the menu's names at each depth, from the combo down to a
 * modifier.
 */
import type { MenuObject } from '@/menu/model/menuObject';
import { inMenuWords } from './menuWords';

const latte = {
  _type: 'item',
  _id: 'latte',
  name: { locale: 'Latté' },
  options: [{ _key: 'milk', options: [{ _key: 'oat', multiplier: 1, name: { locale: 'Avoine' } }] }],
};
const combo = {
  _type: 'combo',
  _id: 'break',
  name: { locale: 'Pause' },
  options: [{ _id: 'drink', options: [{ option: latte }] }],
} as MenuObject;

const line = (sanityId: string, name: string, ...children: object[]) => ({ sanityId, name, children });
/**
 * The slot and the option have no name on the menu, so their empty names stay. Rice isn't on this
 * menu and comes back unchanged.
 */
const ordered = (title: string, drink: string, milk: string) =>
  line(
    'break',
    title,
    line('drink', '', line('latte', drink, line('milk', '', line('oat', milk), line('rice', 'Rice')))),
  );

it('names a past line as the menu does, and keeps the name of what the menu has dropped', () => {
  expect(inMenuWords(ordered('Break', 'Latte', 'Oat'), combo)).toEqual(ordered('Pause', 'Latté', 'Avoine'));
});
