/*
 * Checks what a card's header says for various store records. Each record passes through the real
 * createCards before StoreCardHeader draws it, so the opening times and the mobile notes are
 * tested together with the code that works them out. The clock starts at half past five on a
 * Monday morning, and the expected opening texts depend on that.
 */
import { screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { renderWithProviders } from '#tests/renderWithProviders';
import { useLocale } from '@/core/locale/intlContext';
import { createLocalization, LocalizationContext } from '@/core/locale/localizationContext';
import type { RestaurantNode } from '../data/documents';
import { StoreCardHeader } from './StoreCard';
import { useCreateCards } from './useCreateCards';

/**
 * Supplies real wording built from the intl messages, because the cases match on English text and
 * not on message ids.
 */
function Texts({ children }: PropsWithChildren) {
  return (
    <LocalizationContext value={createLocalization(useIntl(), useLocale())}>{children}</LocalizationContext>
  );
}

const monday = (monOpen: string) => ({ monOpen, monClose: '22:00:00' });
const store = { _id: 'mill', hasMobileOrdering: true, diningRoomHours: monday('07:00:00') };

function Card({ node }: { node: object }) {
  const [card] = useCreateCards().createCards(null, [{ ...store, ...node } as RestaurantNode]);
  return <StoreCardHeader store={card} />;
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T05:30:00') }));
afterEach(() => jest.useRealTimers());

// An opening at 07:00 is 90 minutes off and reads as closed, while a drive-thru opening at 06:00
// is 30 minutes off and wins over the later dining room.
it.each([
  ['opens in an hour and a half', {}, /Closed/],
  ['has no hours', { diningRoomHours: null }, /Closed/],
  ['opens its drive-thru within the hour', { driveThruHours: monday('06:00:00') }, /Opens at 6:00/],
  ['never takes mobile orders', { hasMobileOrdering: false, isAvailable: true }, /No mobile ordering at/],
  [
    'takes none at present',
    { hasMobileOrdering: false, isAvailable: false },
    /Mobile ordering is unavailable/,
  ],
])('tells of a store that %s', async (_, node, text) => {
  await renderWithProviders(
    <Texts>
      <Card node={node} />
    </Texts>,
  );
  expect(screen.root).toHaveTextContent(text);
});
