/*
 * Checks that a link made by sharing shows up without the help of the poll, even if the list of
 * links could not be loaded before. A fake Apollo link plays the server: at first it answers only
 * the summary, and from the mutation on it answers everything.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { of, throwError } from 'rxjs';
import { passTime } from '#tests/passTime';
import { renderWithProviders } from '#tests/renderWithProviders';
import { useGetLoyaltyLiftTheLidTimelineEventsQuery } from '@/api/main/generated/liftTheLid.hooks';
import { AuthContext } from '@/identity/authContext';
import { ShareYourRolls } from './ShareYourRolls';

// An empty object is enough: the components render nothing without content, but get by without its
// texts.
jest.mock('../../useLiftTheLid', () => ({ useLiftTheLid: () => ({}) }));

const token = 'new';
/** Each operation takes its part. */
const data = {
  getLoyaltyLiftTheLidTimelineEvents: null,
  getLoyaltyLiftTheLidTimelineEventSummary: {
    __typename: 'Summary',
    events: [{ __typename: 'Rolls', eventId: 'LTLD_CAN_24', count: 3 }],
  },
  getLoyaltyLiftTheLidTimelineEventSharedRollTokens: {
    __typename: 'Links',
    count: 1,
    tokens: [{ __typename: 'Link', token, count: 1 }],
  },
  shareLoyaltyLiftTheLidTimelineEventRolls: { __typename: 'Share', token },
};

/**
 * Keeps the timeline query active next to the page, as it is among those the mutation reads again.
 */
function Campaign() {
  useGetLoyaltyLiftTheLidTimelineEventsQuery();
  return <ShareYourRolls setIsModalOpen={jest.fn()} />;
}

it('shows a new link before the next poll, also if the list of links had failed', async () => {
  jest.useFakeTimers();
  let isShared = false;
  const link = new ApolloLink(({ operationName, operationType }) => {
    // Stays true once a mutation has passed, so the mutation itself and the queries after it
    // succeed.
    isShared ||= operationType === 'mutation';
    return isShared || operationName === 'GetLoyaltyLiftTheLidTimelineEventSummary'
      ? of({ data })
      : throwError(() => new Error('offline'));
  });
  await renderWithProviders(
    <NavigationContainer>
      <ApolloProvider client={new ApolloClient({ link, cache: new InMemoryCache() })}>
        <AuthContext value={{ isAuthenticated: true } as never}>
          <Campaign />
        </AuthContext>
      </ApolloProvider>
    </NavigationContainer>,
    { regionDomainValues: { CA: 'ca' } as never },
  );
  await passTime(100);
  // The button that makes a link is disabled at a count of 0, so one roll has to be added first.
  await fireEvent.press(screen.getByLabelText('One roll more'));
  await fireEvent.press(screen.getByText('Make a link'));
  await passTime(100);
  // This lookup throws on several matches too, so the token put into the cache and the same token
  // read again must end up as one row.
  expect(screen.getByTestId('lltw-shared-roll-container')).toBeOnTheScreen();
});
