/*
 * Tests the phone's web view by taking the handlers from the drawn native view's props and calling
 * them as the library would. The cases cover the origin check on navigation and messages, the
 * app's own failure notice, and the restart after the system ends a page.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PageFailure } from './pageFailure';
import { WebView } from './WebView';

it('neither shows nor hears a page from outside its origins', async () => {
  const heard = { onMessage: jest.fn(), onRefuse: jest.fn() };
  await render(<WebView source={{ uri: 'https://shop.example/' }} title="Shop" {...heard} />);
  const { onMessage, onShouldStartLoadWithRequest } = screen.getByLabelText('Shop').props;
  const addresses = ['https://shop.example/mugs', 'https://evil.example/'];

  // Each message carries its own address as data, so the recorded calls show which of the two got
  // through.
  for (const url of addresses) onMessage({ nativeEvent: { url, data: url } });
  expect(addresses.map((url) => onShouldStartLoadWithRequest({ url }))).toEqual([true, false]);
  expect(heard.onMessage.mock.calls).toEqual([[addresses[0], new URL(addresses[0]).origin]]);
  expect(heard.onRefuse.mock.calls).toEqual([[addresses[1]]]);
});

it('shows the app’s own notice for a page that can’t be loaded, and tries again', async () => {
  // Keeps the function that the web view hands to the notice, so that the test can ask for another
  // try without a button.
  let retry = () => {};
  const drawFailure = (again: () => void) => {
    retry = again;
    return <Text>This page is missing</Text>;
  };
  await render(
    <PageFailure value={drawFailure}>
      <WebView source={{ uri: 'https://shop.example/' }} title="Shop" />
    </PageFailure>,
  );
  const failed = screen.getByLabelText('Shop');
  expect(failed.props.renderError().props.children).toBe('This page is missing');
  await act(() => retry());
  // A different instance proves that the view was mounted anew, not just drawn again.
  expect(screen.getByLabelText('Shop')).not.toBe(failed);
});

it.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'opens a page again that the phone has ended (%s)',
  async (event) => {
    await render(<WebView source={{ uri: 'https://shop.example/' }} title="Shop" />);
    const ended = screen.getByLabelText('Shop');
    // Taken from the first view, and called again below after that view has gone.
    const { [event]: report } = ended.props;
    await act(() => report());
    const opened = screen.getByLabelText('Shop');
    expect(opened).not.toBe(ended);
    // iOS reports the page once more when its view goes.
    await act(() => report());
    expect(screen.getByLabelText('Shop')).toBe(opened);
  },
);
