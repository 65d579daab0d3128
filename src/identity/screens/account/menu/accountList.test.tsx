/*
 * Checks the order of precedence among a row's press targets by rendering rows through
 * createRenderListItem and recording which callbacks ran, in order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/navigation/routes';
import { createRenderListItem } from './accountList';

const done: string[] = [];
const note = (what: string) => () => void done.push(what);
const renderItem = createRenderListItem({ event: note('logged') }, note('route'), note('path'));
const targets = { navigationRoute: routes.account, navigationPath: routes.orders };

it.each([
  [{ ...targets, onPress: note('own'), eventName: 'clicked' }, ['logged', 'own']],
  [targets, ['route']],
  [{ navigationPath: routes.orders }, ['path']],
])('a row of a long list does one thing when pressed (%#)', async (item, expected) => {
  // The record is shared by the three cases, so it is emptied first, or an earlier press would
  // count again.
  done.length = 0;
  await render(renderItem({ item: { id: 'row', ...item } }));
  await fireEvent.press(screen.getByRole('button'));

  expect(done).toEqual(expected);
});
