/*
 * Drives the hook through a small screen in a real navigator and copies the id of the current
 * offer into a variable that the tests read. The offers module is replaced by two mock functions,
 * so each test decides what the update answers and which offers are there afterwards. One test
 * goes through returns to the app, the other compares these with a visit to another screen.
 */
import { act, waitFor } from '@testing-library/react-native';
import { leaveAndReturnToApp } from '#tests/changeAppState';
import { renderInNavigator } from '#tests/renderInNavigator';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { useQuickActionOffers } from './useQuickActionOffers';

/**
 * One object for all renders: the hook's effect depends on it, and a new one each time would start
 * an update after every render.
 */
const mockOffers = { updateOffers: jest.fn(), getOffers: jest.fn() };
jest.mock('@/loyalty/offers-module/useOffers', () => ({ useOffers: () => mockOffers }));
jest.mock('@/identity/authContext', () => ({ useAuthContext: () => ({ loading: false }) }));

const offer = (tokenId: string) => ({ data: { tokenId, expiresOn: new Date() } }) as OfferModuleEntry;
let shown: string | undefined;

beforeEach(() => {
  // The variable belongs to the module, so the offer of the previous test would otherwise still be
  // there and satisfy toBeDefined too early.
  shown = undefined;
});

function Home() {
  shown = useQuickActionOffers().currentOffer?.offer.data.tokenId;
  return null;
}

it('offers what is still there when the guest returns to the app, and what was there if nobody can tell', async () => {
  mockOffers.updateOffers.mockResolvedValue(true);
  mockOffers.getOffers.mockReturnValue([offer('summer')]);
  await renderInNavigator(<Home />, []);
  await waitFor(() => expect(shown).toBe('summer'));

  mockOffers.getOffers.mockReturnValue([offer('autumn')]);
  // The failure is a resolved value and not a rejection, which is how the hook expects to hear of
  // it.
  mockOffers.updateOffers.mockResolvedValueOnce(new Error('offline'));
  await leaveAndReturnToApp();
  // The count of 2 shows that the return did ask again, so 'summer' stayed because of the failure
  // and not for want of a request.
  expect([shown, mockOffers.updateOffers.mock.calls.length]).toEqual(['summer', 2]);
  await leaveAndReturnToApp();
  expect(shown).toBe('autumn');
});

it('changes the offer after a visit to another screen, but not to another app', async () => {
  mockOffers.updateOffers.mockResolvedValue(true);
  mockOffers.getOffers.mockReturnValue([offer('summer'), offer('autumn')]);
  await renderInNavigator(<Home />, ['Menu']);
  await waitFor(() => expect(shown).toBeDefined());
  const first = shown;
  await leaveAndReturnToApp();
  expect(shown).toBe(first);

  await act(async () => navigationRef.navigate('Menu'));
  await act(async () => navigationRef.goBack());
  // This relies on getRandomOffer leaving out the last pick; by mere chance two offers would
  // repeat it in half of the runs.
  expect(shown).not.toBe(first);
});
