/*
 * Checks the support screens against a fake back end: what the chat learns about the guest, which
 * addresses the browser opens, and that an answer about access goes out without holding the guest
 * up. The chat view is a mock that draws nothing, so its props are what the first test examines.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { settings } from '@/core/config/settings';
import { ChatView } from '@/platform/chat/ChatView';
import { customerTable } from '../api/table/customer/customer';
import { supportTable } from '../api/table/customer/support';
import { fakeApi } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { Chatbot } from './screens/Chatbot';
import { InAppBrowser } from './screens/InAppBrowser';
import { SupportAccessRequest } from './screens/SupportAccessRequest';

jest.mock('@/platform/chat/ChatView', () => ({ ChatView: jest.fn(() => null) }));

// Without an address the chat screen would show its failure message, and the mock would never be
// drawn.
settings.services.supportChat = 'https://chat.example';

afterEach(() => jest.restoreAllMocks());

// The number is how many customer requests are expected. From `AccountAccess` none is made, so
// name and email stay empty.
it.each([
  ['home', 1, { name: 'Robin Ames', email: 'robin@example.com' }],
  ['AccountAccess', 0, { name: '', email: '' }],
] as const)('tells the chat who is there, opened from %s', async (route, requests, guest) => {
  const customer = { firstName: 'Robin', lastName: 'Ames', email: 'robin@example.com', isQuebecUser: false };
  const getCustomer = fakeApi()(customerTable.getCustomer, () => customer);
  const app = await renderInFs({ Chatbot }, { route, language: 'fr' });
  await app.navigate('Chatbot');
  expect(getCustomer).toHaveBeenCalledTimes(requests);
  // The last call counts, because the chat can be drawn with empty fields before the customer
  // arrives.
  expect(jest.mocked(ChatView).mock.lastCall?.[0]).toMatchObject({
    language: 'fr',
    metaFields: { ...guest, authenticated: 'true' },
  });
});

it.each([
  ['https://partner.example/offer', true],
  ['file:///etc/hosts', false],
])('opens %s in the browser: %s', async (url, isOpened) => {
  await renderInFs({ inAppBrowser: InAppBrowser }, { params: { url } });
  expect(screen.getByText('Kelms Financial')).toBeVisible();
  expect(screen.queryByTestId('webview') !== null).toBe(isOpened);
});

it.each([
  ['Accept', { sessionHash: 'S', channel: 'phone' }, { sessionHash: 'S', channel: 'phone', accept: true }],
  ['Reject', undefined, { sessionHash: '', reject: true }],
])('leaves for home at once on "%s", and delivers the answer', async (name, params, body) => {
  // This reply never settles, so the stack can only end at home if the screen leaves without
  // waiting for it.
  const verify = fakeApi()(supportTable.verifyIVR, () => new Promise(() => {}));
  const app = await renderInFs({ SupportAccessRequest }, { params });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(app.stack()).toEqual(['fsSplashScreen', 'home']);
  // `toEqual` disregards undefined properties, so the second row passes although its `channel` is
  // undefined.
  expect(verify.mock.lastCall?.[0]).toEqual(body);
});
