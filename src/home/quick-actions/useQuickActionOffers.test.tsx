import { act, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { useQuickActionOffers } from './useQuickActionOffers';

const mockOffers = { updateOffers: jest.fn(), getOffers: jest.fn() };
jest.mock('@/loyalty/offers-module/useOffers', () => ({ useOffers: () => mockOffers }));
jest.mock('@/identity/authContext', () => ({ useAuthContext: () => ({ loading: false }) }));

const offer = (tokenId: string) => ({ data: { tokenId, expiresOn: new Date() } }) as OfferModuleEntry;
let shown: string | undefined;

function Home() {
  shown = useQuickActionOffers().currentOffer?.offer.data.tokenId;
  return null;
}

async function leaveAndReturnToApp() {
  for (const state of ['background', 'active'] satisfies AppStateStatus[])
    await act(async () => {
      AppState.currentState = state;
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
    });
}

it('offers what is still there when the guest returns to the app, and what was there if nobody can tell', async () => {
  mockOffers.updateOffers.mockResolvedValue(true);
  mockOffers.getOffers.mockReturnValue([offer('summer')]);
  await renderInNavigator(<Home />, []);
  await waitFor(() => expect(shown).toBe('summer'));

  mockOffers.getOffers.mockReturnValue([offer('autumn')]);
  mockOffers.updateOffers.mockResolvedValueOnce(new Error('offline'));
  await leaveAndReturnToApp();
  expect([shown, mockOffers.updateOffers.mock.calls.length]).toEqual(['summer', 2]);
  await leaveAndReturnToApp();
  expect(shown).toBe('autumn');
});
