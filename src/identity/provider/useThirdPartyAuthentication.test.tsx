/*
 * Checks what the outside services are told at a sign-in and at a sign-out, and in which order.
 * Each service function that the hook reaches through a context, a mock or a spy here writes its
 * name and arguments to one shared list. Comparing that whole list therefore proves order,
 * arguments and completeness at once. The flag service throws during the sign-in, so the entries
 * after it show that one failure doesn't stop the rest.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { MParticleContext, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LDContext, useLDContext } from '@/core/flags/flagContext';
import { BrazeAdapter } from '@/core/marketing/brazeAdapter';
import { BrazeContext } from '@/core/marketing/marketingContext';
import { configUserDetails } from '../model/userDetails';
import { setMobileAnalyticsUserId } from './mobileAnalytics';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

jest.mock('./mobileAnalytics', () => ({ setMobileAnalyticsUserId: jest.fn() }));

const calls: unknown[][] = [];
/**
 * The return type `never` fits wherever another return type is expected, so one recorder can
 * replace functions of different kinds.
 */
const record =
  (name: string) =>
  (...values: unknown[]): never => {
    calls.push([name, ...values]);
    return undefined as never;
  };
/**
 * Records the call before it throws, so that the failed attempt still appears in the list.
 */
const failToLogIn = () => {
  calls.push(['flags']);
  throw new Error('broken');
};

function Services({ children }: PropsWithChildren) {
  const flags = { ...useLDContext(), login: failToLogIn, logout: record('flags') };
  const analytics = { ...useMParticleContext(), login: record('analytics'), logout: record('analytics') };
  return (
    <LDContext value={flags}>
      <MParticleContext value={analytics}>
        <BrazeContext value={{ setUserId: record('marketing') }}>{children}</BrazeContext>
      </MParticleContext>
    </LDContext>
  );
}

it('tells every outside service in its turn, though one fails', async () => {
  jest.mocked(setMobileAnalyticsUserId).mockImplementation(record('mobile analytics'));
  jest.spyOn(BrazeAdapter, 'setCustomUserAttribute').mockImplementation(record('marketing'));
  const { result } = await renderHook(useThirdPartyAuthentication, { wrapper: Services });
  const details = configUserDetails({ email: 'ada@example.com' });
  const user = { cognitoId: 'ada', vqLegacyCognitoId: 'old-ada', details, uniquePurchasedItems: [] };

  result.current.logUserInToThirdPartyServices(user);
  // Built from the legacy id 'old-ada'. The plain id 'ada' reaches analytics separately, as
  // orxCognitoId.
  const customerid = 'us-east-1:old-ada';
  expect(calls).toEqual([
    ['flags'],
    ['analytics', expect.objectContaining({ customerid, orxCognitoId: 'ada', email: 'ada@example.com' })],
    ['marketing', customerid],
    ['mobile analytics', customerid],
    ['marketing', 'email', 'ada@example.com'],
  ]);

  // Emptied in place, because the recorders keep writing to this same array.
  calls.length = 0;
  result.current.logUserOutOfThirdPartyServices();
  expect(calls).toEqual([['flags'], ['analytics'], ['marketing', null], ['mobile analytics', null]]);
});
