/*
 * Tests which day part the message picks, whether it speaks of the start or the end, and how it
 * writes names and times.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ItemUnavailableMessage } from './ItemUnavailableMessage';

/**
 * "Late" isn't among the item's day parts. At 21:00 it is the nearest of the three, yet the
 * message must speak of the main menu.
 */
const dayParts = [
  { key: 'Breakfast', startTime: '06:00', endTime: '11:00' },
  { key: 'Main Menu', startTime: '12:30', endTime: '15:00' },
  { key: 'Late', startTime: '22:00', endTime: '23:00' },
];

afterEach(() => jest.useRealTimers());

// At 12:00 breakfast ended an hour ago and the main menu starts in 30 minutes, so the start is
// nearer.
test.each([
  [5, 'It’s a little early for breakfast itemsBreakfast starts at 6:00 a.m.'],
  [12, 'It’s a little early for main menu itemsMain menu starts at 12:30 p.m.'],
  [21, 'The main menu items are done for todayMain menu is served until 3:00 p.m.'],
])('at %i o’clock speaks of the item’s nearest day part', async (hour, text) => {
  jest.useFakeTimers({ now: new Date(2030, 0, 7, hour) });
  await renderWithProviders(
    <ItemUnavailableMessage dayParts={dayParts} itemDayParts={['Breakfast', 'Main Menu']} />,
  );
  expect(screen.root).toHaveTextContent(text);
});
