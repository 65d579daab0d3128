/*
 * Tests the campaign's screens and hooks through what a guest sees and presses, with the network,
 * toasts, locale and flags replaced by mocks. The module mocks hold for the whole file, while each
 * test sets up the contexts, spies and query answers it needs itself. Components are drawn inside
 * a navigation container, and hooks are run alone with renderHook. Several tests check an absence
 * first, then act, then check the result, so the order of their lines is part of what they prove.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking, Share } from 'react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { renderWithProviders } from '#tests/renderWithProviders';
import { useGetLoyaltyLiftTheLidTimelineEventsQuery } from '@/api/main/generated/liftTheLid.hooks';
import { AuthContext, useAuthContext } from '@/identity/authContext';
import { createTextBlock } from '@/loyalty/model/blockContent';
import { OffersContext, useOffersContext } from '@/loyalty/offers/offersContext';
import * as breakpoints from '@/ui/breakpoints/breakpoints';
import { UIContext } from '@/ui/ui-helpers/uiHelperContext';
import { HelpLink } from '../gameplay-kit/parts';
import { SanityBlockContent } from '../gameplay-kit/SanityBlockContent';
import { LTLD_SECTION } from '../model/constants';
import { useGameplayMachine } from '../useGameplayMachine';
import { LiftLidSkillsTest } from './gameplay/LiftLidSkillsTest';
import { LiftLidModalTabHeaders } from './modal/LiftLidModal';
import { SharedRoll } from './modal/SharedRoll';
import { VoucherModal } from './modal/VoucherModal';
import { PrizesLandingPage } from './prizes/PrizesLandingPage';
import { CardContainer } from './timeline/CardContainer';
import { useOffersModal } from './timeline/useTimelineSelectOffer';
import { StyledPicture } from './topBar';
import { VerifyEmailMessage } from './VerifyEmailMessage';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories refer to outer
 * variables whose names start with "mock". The factories here read these constants inside
 * functions, thus not before they have been initialised.
 */
const mockReveal = jest.fn();
const mockToast = jest.fn();
/**
 * The reward's text "A coffee" is what the voucher test looks for, and 12 is the right one of the
 * two answers in the skill-testing question.
 */
const mockContent = {
  rewards: [{ key: 'free-coffee', allSetBlurbBlock: { localeRaw: createTextBlock([{ text: 'A coffee' }]) } }],
  skillsQuestionsGroup: [{ correctAnswer: 12, answersList: [11, 12] }],
};
// The actual module is spread first, so that its other exports keep working and the locale hook
// alone is replaced.
jest.mock('@/core/locale/intlContext', () => ({
  ...jest.requireActual('@/core/locale/intlContext'),
  useLocale: () => ({ language: 'en', region: 'CA', regionDomainValues: { CA: 'ca' } }),
}));
jest.mock('../useLiftTheLid', () => ({ useLiftTheLid: () => mockContent }));
jest.mock('@/universal-components/toast/useToast', () => ({ useToast: () => ({ show: mockToast }) }));
jest.mock('@/identity/components/UserVerificationModal', () => ({ UserVerificationModal: 'Dialog' }));
jest.mock('@/core/config/environment', () => ({
  ...jest.requireActual('@/core/config/environment'),
  isProduction: true,
}));
// Every flag reads "win-car" here. Together with isProduction this sets up the first test: a prize
// is requested by flag, and the build must ignore it.
jest.mock('@/core/flags/flagContext', () => ({
  ...jest.requireActual('@/core/flags/flagContext'),
  useFlag: () => 'win-car',
}));
// This module is replaced outright, without the actual one, so a screen that starts to use another
// hook from it needs an entry here.
jest.mock('@/api/main/generated/liftTheLid.hooks', () => ({
  useGetLoyaltyLiftTheLidTimelineEventsQuery: jest.fn(),
  // An answer without data: the prize counter falls back to its dash.
  useGetLoyaltyLiftTheLidPrizesStatsQuery: () => ({}),
  useRevealLoyaltyLiftTheLidTimelineEventRollMutation: () => [mockReveal],
  useClaimLoyaltyLiftTheLidPrizeMutation: () => [jest.fn()],
}));

/**
 * The container is needed by components that use navigation hooks.
 */
const draw = (element: ReactElement) =>
  renderWithProviders(<NavigationContainer>{element}</NavigationContainer>);
/**
 * One unplayed roll. Its reference is the one that both the game and the voucher tests ask for.
 */
const events = [{ referenceId: 'mine', type: 'roll' }] as never;

it('never sends a tester’s prize from a production build', async () => {
  // A promise that never settles holds the game at the reveal, so no later step runs during the
  // test.
  mockReveal.mockReturnValue(new Promise(() => {}));
  const { result } = await renderHook(() => useGameplayMachine({ rollReferenceId: 'mine', events }));
  await act(async () => result.current.send({ type: 'LIFT_LID' }));
  // Jest's comparison treats a property that is undefined like one that is absent, so this passes
  // in both cases and fails as soon as "win-car" gets through.
  expect(mockReveal).toHaveBeenCalledWith({
    variables: { referenceId: 'mine', developmentPrize: undefined },
  });
});

// The three rows are a query under way, a failed one, and an answer in which the event exists but
// is a roll and not a prize. A null message means that the loading indicator is expected instead.
it.each([
  [{ loading: true }, null],
  [{ error: new Error('offline') }, /couldn’t load/],
  [{ data: { getLoyaltyLiftTheLidTimelineEvents: { events } } }, /no prize to show/],
])('shows no voucher for a prize that wasn’t won: %j', async (result, message) => {
  jest.mocked(useGetLoyaltyLiftTheLidTimelineEventsQuery).mockReturnValue(result as never);
  await draw(<VoucherModal cardData={{ eventReferenceId: 'mine' }} />);
  expect(message ? screen.getByText(message) : screen.getByLabelText('Loading')).toBeOnTheScreen();
  // The reward's name must be missing in all three cases, since showing it would tell the guest of
  // a prize that was not won.
  expect(screen.queryByText('A coffee')).toBeNull();
});

it('the skill-testing question calls an answer right only once that is stored', async () => {
  // Rejects the first save only; later calls return undefined, which counts as success.
  const updateUserSkillsTestStatus = jest.fn().mockRejectedValueOnce(new Error('offline'));
  // Run without a provider, the hook yields the context's default value. It fills the fields that
  // the test does not set.
  const { result: signedOut } = await renderHook(useAuthContext);
  const auth = { ...signedOut.current, user: { details: {} } as never, updateUserSkillsTestStatus };
  const onPassed = jest.fn();
  await draw(
    <AuthContext value={auth}>
      <LiftLidSkillsTest onPassed={onPassed} />
    </AuthContext>,
  );
  await fireEvent.press(screen.getByRole('radio', { name: '12' }));
  await fireEvent.press(screen.getByText('Submit answer'));
  // The answer 12 is right, but its save has just failed, so the guest must get neither praise nor
  // passage.
  expect(mockToast).not.toHaveBeenCalled();
  expect(onPassed).not.toHaveBeenCalled();
  // The same answer is sent again. This time the save succeeds, and the toast and onPassed follow.
  await fireEvent.press(screen.getByText('Submit answer'));
  expect(updateUserSkillsTestStatus).toHaveBeenLastCalledWith(
    { hasPassed: true },
    { shouldThrowException: true },
  );
  expect(mockToast.mock.lastCall).toMatchObject([{ text: 'That’s right!', variant: 'positive' }]);
  expect(onPassed).toHaveBeenCalledTimes(1);
});

it('the banner that asks for a verified address stays when its dialog is dismissed', async () => {
  await draw(<VerifyEmailMessage />);
  // The mocked verification modal is the plain string "Dialog", which React renders as an element
  // of that type. A function is used so that each check searches the current tree.
  const dialogs = () => screen.container.queryAll(({ type }) => type === 'Dialog');
  expect(dialogs()).toHaveLength(0);
  await fireEvent.press(screen.getByText('Verify'));
  await act(async () => dialogs()[0].props.onDismiss());
  expect(dialogs()).toHaveLength(0);
  expect(screen.getByTestId('verify-email-banner')).toBeOnTheScreen();
});

it('a press on a tab of the modal selects its section', async () => {
  const select = jest.fn();
  // The handler is curried: it is called with a section and returns the function for the press, so
  // select must not run before the tab is pressed.
  await draw(
    <LiftLidModalTabHeaders
      selectedSectionType="timeline"
      handleTabPress={(section) => () => select(section)}
    />,
  );
  expect(screen.getByRole('tab', { name: 'Timeline' })).toBeSelected();
  await fireEvent.press(screen.getByText('Winners'));
  expect(select).toHaveBeenCalledWith('winners');
});

const wonOffer = { _id: 'coffee', name: { localeRaw: createTextBlock([{ text: 'A free coffee' }]) } };
/**
 * The offerId equals the _id of wonOffer, which is how the card finds its offer. It has no
 * redemption code, but the offer is looked at first when the card is pressed.
 */
const timelineCard = {
  ...{ uid: 'mine', eventReferenceId: 'mine', eventType: 'claimed', createdAt: '', description: 'You won' },
  ...{ buttonText: 'Get it', offerStatus: { offerId: 'coffee' } },
};
const selectOfferById = jest.fn();
/**
 * This is a component because it calls a hook: it takes over the surrounding context and replaces
 * just the offers and the selecting function.
 */
const Timeline = () => (
  <OffersContext value={{ ...useOffersContext(), offers: [wonOffer as never], selectOfferById }}>
    <CardContainer
      cards={[timelineCard as never]}
      hasFailed={false}
      isLoading={false}
      noDataContent={{} as never}
      startGameplay={jest.fn()}
    />
  </OffersContext>
);

it('shows a won offer without putting it into the mobile order', async () => {
  await draw(<Timeline />);
  await fireEvent.press(screen.getByTestId('lltw-card-button'));
  expect(screen.getByText('A free coffee')).toBeOnTheScreen();
  // Selecting would put the offer into the order; looking at a won one must not do that.
  expect(selectOfferById).not.toHaveBeenCalled();
});

it('asks before another selected offer is replaced', async () => {
  const offers = {
    clearSelectedOffer: jest.fn(),
    selectOfferById: jest.fn(),
    setRedemptionMethod: jest.fn(),
  };
  const { result } = await renderHook(() =>
    useOffersModal({ ...offers, selectedOffer: { _id: 'old' } as never }),
  );
  // With "old" already selected, the click on "new" has to stop at the question.
  await act(async () => result.current.makeOfferClickHandler('new')());
  expect(offers.selectOfferById).not.toHaveBeenCalled();
  // Read after the click, to get the current version. It is drawn in a tree of its own, yet its
  // button changes the state of the hook above, which result.current then reflects.
  const { Confirm } = result.current;
  await draw(<Confirm confirmLabel="Replace" />);
  await fireEvent.press(screen.getByText('Replace'));
  expect(offers.clearSelectedOffer).toHaveBeenCalled();
  expect(offers.selectOfferById).toHaveBeenCalledWith('new');
  expect(result.current.modalIsOpen).toBe(true);
});

it('the top bar’s picture is named for screen readers, and the help link opens its page', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderInNavigator(
    <UIContext value={{ buildImageUrl: () => 'https://example.com/logo.png' } as never}>
      <StyledPicture image={{ asset: { _id: 'image-logo-600x300-png' } }} alt="Lift the Lid" />
      <HelpLink to="https://example.com/help">Help</HelpLink>
    </UIContext>,
    [],
  );
  expect(screen.getByLabelText('Lift the Lid')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('link'));
  // Comparing the whole list of calls proves that there was one call and that it got the address
  // alone, without the press event.
  expect(openURL.mock.calls).toEqual([['https://example.com/help']]);
});

it.each(['h1', 'h3', 'h4'])('writes %s in white on the campaign’s red', async (style) => {
  // The block's style is overwritten, so the same text is tried at each heading level.
  const content = createTextBlock([{ text: 'Win' }]).map((block) => ({ ...block, style }));
  await draw(<SanityBlockContent inverted content={content} />);

  expect(screen.getByRole('header', { name: 'Win' })).toHaveStyle({ color: '#FFFFFF' });
});

it('leads to the prizes from the landing page of a wide screen', async () => {
  // Reporting a screen that is not mobile selects the wide layout. The spy is restored at the end
  // so that later tests get the real hook.
  const isMobile = jest.spyOn(breakpoints, 'useIsMobileBp').mockReturnValue(false);
  const words = (text: string) => ({ localeRaw: createTextBlock([{ text }]) });
  const content = {
    prizesHeader: words('Millions'),
    prizesSeparator: words('of prizes'),
    prizesButtonText: words('See all'),
  };
  const setActiveSection = jest.fn();
  await draw(<PrizesLandingPage liftTheLidData={content as never} setActiveSection={setActiveSection} />);

  // The text of neighbouring elements is joined without a space, hence "Millionsof". The pattern
  // has no end anchor, so what follows the separator is free.
  expect(screen.getByTestId('prizes-landing-page-container')).toHaveTextContent(/^Millionsof prizes/);
  await fireEvent.press(screen.getByText('See all'));
  expect(setActiveSection).toHaveBeenCalledWith(LTLD_SECTION.PRIZES);
  isMobile.mockRestore();
});

it('offers a roll’s link for sharing, with its token encoded', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' } as never);
  await draw(<SharedRoll token="a&b" handleCloseModal={jest.fn()} />);
  await fireEvent.press(screen.getByTestId('shared-roll-share-button'));

  // An unencoded "&" would end the token at "a"; encoded it is "%26". The pattern is anchored at
  // the end alone, so the host may differ between environments.
  const address = expect.stringMatching(/\/lift-lid-to-win\/send\/\?token=a%26b$/);
  // The share call may come after asynchronous work, so the check is repeated until it passes or
  // times out.
  await waitFor(() => expect(share).toHaveBeenCalledWith({ url: address, message: address }));
});
