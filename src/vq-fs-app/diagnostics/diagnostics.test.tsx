/*
 * Tests the diagnostic screens through the labels a tester sees and presses. The render helper
 * reports the sent tags and the navigation state, so the tests can check effects beyond the screen
 * itself. The PDF viewer is mocked, and the test plays its part by calling the callbacks it was
 * given.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { FlagClient } from '@/platform/services/flagService';
import { LaunchDarkly } from '../flags/launchDarkly';
import { PdfDocument } from '../pdf/PdfDocument';
import { AuthFlowEmitterEvent, authEmitter, EmitAuthFlow } from '../session/authEmitter';
import { renderInFs } from '../testing/renderInFs';
import { DebugScreen } from './DebugScreen';
import { LaunchDarklyDebugScreen } from './LaunchDarklyDebugScreen';
import { PdfPluginDebugScreen } from './PdfPluginDebugScreen';

jest.mock('../pdf/PdfDocument', () => ({ PdfDocument: jest.fn(() => null) }));

/**
 * Waits for the label to appear, so it also works for buttons inside a sheet that has just been
 * opened.
 */
const press = async (label: string) => fireEvent.press(await screen.findByText(label));

it('sends every tag once, shows the device’s id, and opens the chosen failure screen', async () => {
  const { tags, currentRoute } = await renderInFs({ debug: DebugScreen });
  await press('Send every analytics tag');
  // The length shows that no tag is missing and the set that none is sent twice. The number has to
  // change whenever a tag is added or removed.
  expect([tags.length, new Set(tags).size]).toEqual([78, 78]);

  await press('Forter Plugin - Get UUID');
  // The s flag lets the dot match the line break between the two ids.
  expect(await screen.findByText(/deviceID = .*merchant= local/s)).toBeOnTheScreen();

  await press('Failure Screen');
  await press('KYCMethodFailure.ZUB (uses default)');
  expect(currentRoute()).toMatchObject({
    name: 'KYCFailureScreen',
    params: { flow: 'ZUB', accountType: 'foo' },
  });
});

it('logs out at once when the idle timer is started without a time', async () => {
  const listener = jest.fn();
  const subscription = authEmitter.addListener(EmitAuthFlow, listener);
  const { stack } = await renderInFs({ debug: DebugScreen });
  await press('Start idle timer');
  await waitFor(() => expect(listener).toHaveBeenCalledWith(AuthFlowEmitterEvent.ForceLogout));
  expect(stack()).toEqual(['fsSplashScreen']);
  // The emitter is shared, so a listener left behind would also hear the events of later tests.
  subscription.remove();
});

it('shows the flag client’s state, and its flags by key', async () => {
  // Set before rendering, since the screen reads the client while drawing. The fake has just the
  // methods the screen calls, hence the cast.
  LaunchDarkly.client = {
    getVersion: () => '1.2.3',
    isInitialized: async () => true,
    getConnectionMode: async () => 'OFFLINE',
    // Given in the wrong order on purpose, so that the order of the rows shows the sorting.
    allFlags: async () => ({ zebra: true, apple: 3 }),
  } as Partial<FlagClient> as FlagClient;
  await renderInFs(<LaunchDarklyDebugScreen />);
  expect(await screen.findByText('Initialized: true')).toBeOnTheScreen();
  await press('Fetch flag values');
  const [first, second] = await screen.findAllByTestId('flag-row');
  // A row's key and value are separate texts, and the matcher reads them joined together.
  expect(first).toHaveTextContent('apple3');
  expect(second).toHaveTextContent('zebratrue');
});

it('unlocks the agreement at the last page, for good', async () => {
  await renderInFs(<PdfPluginDebugScreen />);
  // Looked up anew on each use, because a redraw hands the viewer new callbacks.
  const viewer = () => jest.mocked(PdfDocument).mock.lastCall![0];
  const turnTo = (page: number) => act(async () => viewer().onPageChanged?.(page));
  await act(async () => viewer().onLoad?.(3));
  await turnTo(2);
  expect(screen.getByTestId('cta-button')).toBeDisabled();
  await turnTo(3);
  // Back to the first page after the last one: the button must stay enabled.
  await turnTo(1);
  expect(screen.getByTestId('cta-button')).toBeEnabled();
});
