/*
 * Tests the smaller loyalty components by rendering them and checking what a guest would see or
 * trigger. Each case draws one element through `draw`, which supplies the navigator and the design
 * system's wrapper, and then queries the screen. The cases concentrate on the edges: a countdown
 * running out, progress before the first and after the last step, and content that is broken or of
 * an unknown kind.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderInNavigator } from '#tests/renderInNavigator';
import { routes } from '@/core/navigation/routes';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { createTextBlock } from '../model/blockContent';
import { Countdown } from './Countdown';
import { CustomDisclaimer } from './OfferDisclaimer';
import { NodeLine } from './offer-list/challengeProgress';
import { OffersEmptyState } from './offer-list/OffersEmptyState';
import { OfferSheetBody } from './offer-sheet/OfferSheetBody';
import { RoundUpToggle } from './RoundUpToggle';

const draw = (element: ReactElement) =>
  renderInNavigator(<UclWrapper>{element}</UclWrapper>, [routes.offers]);
/**
 * Queries skip elements hidden from accessibility by default, so content such as a closed
 * accordion or a decorative line needs this option.
 */
const hidden = { includeHiddenElements: true };

// One case installs fake timers; putting the real ones back here keeps them from leaking into the
// cases that follow.
afterEach(() => jest.useRealTimers());

it('counts down by the second, and finishes', async () => {
  // Must come before the drawing, so that the timers started by the countdown are fake ones which
  // the test can advance.
  jest.useFakeTimers();
  const onFinish = jest.fn();
  // 61.5 seconds are left, and the half second is dropped: the clock reads 01:01, not 01:02.
  await draw(<Countdown endTime={Date.now() + 61_500} onFinish={onFinish} useClockStyle />);
  expect(screen.getByTestId('countdown-clock')).toHaveTextContent('01:01');
  // After 60 seconds 1.5 are left, so the end must not be reported yet. The next 2 seconds pass
  // the deadline.
  await act(() => jest.advanceTimersByTime(60_000));
  expect(onFinish).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(2000));
  expect(onFinish).toHaveBeenCalled();
  expect(screen.queryByTestId('countdown-clock')).toBeNull();
});

it('lets the campaign’s clock stand at its end', async () => {
  const onFinish = jest.fn();
  // An end time of 0 is the start of 1970, long past. In this mode the zeros stay on screen and
  // `onFinish` isn't called, unlike the clock above, which disappears.
  await draw(<Countdown endTime={0} onFinish={onFinish} isLltwCountdown />);
  expect(screen.getByTestId('days')).toHaveTextContent('00');
  expect(onFinish).not.toHaveBeenCalled();
});

// Pairs of the current step and the expected number of check marks. Step 0 means nothing has
// begun; at step 3, steps 1 and 2 are checked; step 6 lies beyond the line, so all five are.
it.each([
  [0, 0],
  [3, 2],
  [6, 5],
])('checks the steps before step %i of five', async (current, checks) => {
  await draw(<NodeLine count={5} current={current} />);
  expect(screen.queryAllByTestId('step-complete', hidden)).toHaveLength(checks);
});

it('numbers an offer’s steps, leaves out what it doesn’t know, and survives broken terms', async () => {
  const steps = createTextBlock([{ text: 'Activate' }, { text: 'Order' }]).map((block) => ({
    ...block,
    listItem: 'number',
    level: 1,
  }));
  // One block has a type and the other a style that the renderer doesn't know; neither may show up
  // in the text.
  const unknown = [{ _type: 'video', _key: 'v' }, ...createTextBlock([{ text: 'Odd', style: 'banner' }])];
  await draw(
    <OfferSheetBody
      name="Latte"
      description=""
      terms="{"
      howToUse={JSON.stringify([...steps, ...unknown])}
      isActivated
      isCompleted
    />,
  );
  // Index 1 is the how-to-use section, since the terms come first in the sheet. Their text `{`
  // isn't valid JSON and must not stop the rest from rendering.
  expect(screen.getAllByTestId('accordion-content', hidden)[1]).toHaveTextContent('1. Activate 2. Order');
  expect(screen.getByTestId('offer-sheet-chip')).toHaveTextContent('Completed');
});

it('reports each move of the round-up switch', async () => {
  const roundUpUpdate = jest.fn();
  await draw(<RoundUpToggle donationStatus roundUpUpdate={roundUpUpdate} />);
  await fireEvent.press(screen.getByRole('switch'));
  await fireEvent.press(screen.getByRole('switch'));
  // The prop stays `true` throughout, so the second report can be `true` only if the toggle keeps
  // its own position between presses.
  expect(roundUpUpdate.mock.calls).toEqual([[false], [true]]);
});

it('links a disclaimer’s words, and leaves out a link without an address', async () => {
  const markDefs = [
    { _key: 'terms', _type: 'link', href: 'https://example.com/terms' },
    { _key: 'broken', _type: 'link' },
  ];
  // Makes one block per definition, with the mark's key as both its text and its mark, so the
  // words `terms` and `broken` show which link was rendered.
  const content = createTextBlock(markDefs.map(({ _key }) => ({ text: _key, marks: [_key] })));
  await draw(<CustomDisclaimer content={content.map((block) => ({ ...block, markDefs }))} />);
  // `getByRole` fails unless exactly one link is found, so this also proves that the broken one
  // didn't become a link.
  expect(screen.getByRole('link')).toHaveTextContent('terms');
  expect(screen.queryByText('broken')).toBeNull();
});

it('fills a page that has no offers', async () => {
  await draw(<OffersEmptyState fullPage />);
  expect(screen.getByRole('header')).toHaveTextContent('Please try again later.');
});
