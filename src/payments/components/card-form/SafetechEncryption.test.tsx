/*
 * Runs the HTML that the encryption components generate, without a real web view. A mock captures
 * the props given to `WebView`, and `loadPage` executes the page's script in a fresh context whose
 * messages go straight to the component's `onMessage`. Each test therefore renders first and loads
 * the page afterwards.
 */
import { runInNewContext } from 'node:vm';
import { act } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { settings } from '@/core/config/settings';
import type { WebViewProps } from '@/platform/web-view/webViewProps';
import { ensureSafetechConfig } from '../../model/cards/safetech';
import { SafetechEncryption, SafetechEncryptionInteractive } from './SafetechEncryption';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to these variables.
 */
let mockView: WebViewProps;
const mockInject = jest.fn();
jest.mock('@/platform/web-view/WebView', () => ({
  WebView(props: WebViewProps) {
    mockView = props;
    // A factory may not use the file's imports, hence the inline `require`. The handle sends
    // injected code to `mockInject`.
    require('react').useImperativeHandle(props.ref, () => ({ injectJavaScript: mockInject }));
    return null;
  },
}));

/**
 * Holds characters that could end a string literal or the script element early if they reached the
 * page unescaped.
 */
const HOSTILE = '"\\\n\u2028</script><script>alert(1)';
const handlers = { onResult: jest.fn(), onError: jest.fn() };
const PIE = {
  format: '64',
  protect: (cryptCard: string, cryptCvv: string, mode: boolean) => ({ cryptCard, cryptCvv, mode }),
};

/** Runs the page's own script, as far as a browser would take it to go, beside a processor that encrypts nothing. */
function loadPage(processor?: object) {
  // The lazy match stops at the first closing tag, as a browser does, so an unescaped one in the
  // values would cut the script short.
  const [, script = ''] =
    /<script>(.*?)<\/script>/s.exec('html' in mockView.source ? mockView.source.html : '') ?? [];
  const page = { PIE: processor, window: { ReactNativeWebView: { postMessage: mockView.onMessage } } };
  runInNewContext(script, page);
  // Later calls run in the same context, so they find what the page's script defined.
  mockInject.mockImplementation((call) => runInNewContext(call, page));
  return act(() => mockView.onLoad?.());
}

beforeEach(() => {
  // This also drops the implementation of `mockInject`, so code injected before `loadPage` does
  // nothing.
  jest.resetAllMocks();
  settings.config.orbital = { url: 'https://pie.example', subscriberId: 'us', pieFormat: '64', mode: 'eFPE' };
});

it('hands the page exactly what was typed', async () => {
  await renderWithProviders(<SafetechEncryption cardNumber="4111" cvv={HOSTILE} {...handlers} />);
  await loadPage(PIE);
  expect(handlers.onResult.mock.calls).toEqual([
    [{ cryptCard: '4111', cryptCvv: HOSTILE, mode: true, subscriberId: 'us' }],
  ]);
});

it('encrypts again in the same page when the values change', async () => {
  const view = (cvv: string) => <SafetechEncryptionInteractive cardNumber="4111" cvv={cvv} {...handlers} />;
  const { rerender } = await renderWithProviders(view('1'));
  const { source } = mockView;
  await loadPage(PIE);
  await rerender(view(HOSTILE));
  // The first result comes from `onLoad`, the second from the effect that runs after the rerender.
  expect(handlers.onResult.mock.calls.map(([result]) => result.cryptCvv)).toEqual(['1', HOSTILE]);
  expect(mockView.source).toEqual(source);
});

it('reports a processor’s script that didn’t load, and a configuration that won’t do', async () => {
  await renderWithProviders(<SafetechEncryption cardNumber="4111" cvv="123" {...handlers} />);
  await loadPage();
  expect(handlers.onError).toHaveBeenCalledTimes(1);
  expect(() => ensureSafetechConfig({ url: 'https://pie.example', mode: 'FPE' })).toThrow(
    'subscriberId, pieFormat',
  );
});
