/*
 * Runs the screens that show and change the guest's record against local test servers, and checks
 * that a save neither loses the guest's answers nor overwrites what was changed elsewhere. Tests
 * usually set the record through `app.auth`, drive a form, then read the outcome from
 * `app.auth.user` or the current route. Two helpers replace `globalThis.fetch`: one makes GetMe
 * requests fail, the other delays their answers. Leaving the app and coming back causes a new
 * reading of the record, so the order of outside change, fetch replacement and return decides what
 * a test covers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppState, Text } from 'react-native';
import { changeAppState, leaveAndReturnToApp } from '#tests/changeAppState';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { ValidateSignInLinkDocument } from '@/api/main/generated/signIn';
import * as toasts from '@/core/events/toastChannel';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { getCurrentSession } from '@/core/session/session';
import { AddMethodButton } from '@/payments/components/account-list/AddMethodButton';
import { requestJson } from '@/platform/services/http';
import { DeliveryAddressContainer } from '@/restaurants/delivery/components/DeliveryAddressContainer';
import { useFavoriteStore } from '@/store-locator/favorite-store/useFavoriteStore';
import { Info } from './screens/account/info/Info';
import { CommPreferences } from './screens/account/preferences/CommPreferences';
import { SupportForm } from './support/screens/form/SupportForm';

const Empty = () => null;
const servers = setUpServers();
beforeEach(async () => {
  // The listener mock outlives a test, so listeners that an earlier test's app registered would
  // otherwise still be among its calls.
  jest.mocked(AppState.addEventListener).mockClear();
  await resetOrdering(servers);
});
// Puts `fetch` back even if a test fails before it reaches its own `mockRestore`.
afterEach(() => jest.restoreAllMocks());

test('sends no marketing to a guest who refused it and then corrects their postal code', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    screens: { [routes.info]: Info, [routes.account]: Empty },
  });
  // The refusal is stored twice, as the flag here and as an answer in the list below, because the
  // save could spoil either one.
  await act(() => app.auth.updateUserInfo({ promotionalEmails: false }));
  await act(() =>
    app.auth.updateUserCommPrefs([
      { id: 'marketingEmail', value: 'false' },
      { id: 'marketingPush', value: 'true' },
    ]),
  );
  await app.open(routes.info);
  // Only the postal code is touched. The box for offers stays as the form first showed it.
  await fireEvent.changeText(await screen.findByTestId('account-info-zip-input'), 'M5V 2A7');
  const save = screen.getByTestId('account-info-form-submit-button');
  // A press on a disabled button does nothing, so the test has to wait for the form to be ready.
  await waitFor(() => expect(save).toBeEnabled());
  await fireEvent.press(save);
  // The form goes to the account page once it has saved, so the record isn't compared before that.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.account));

  expect(app.auth.user?.details).toMatchObject({ zipcode: 'M5V 2A7', promotionalEmails: false });
  expect(app.auth.user?.details.communicationPreferences).toContainEqual(
    expect.objectContaining({ id: 'marketingEmail', value: 'false' }),
  );
});

/** The record can't be read, while what is sent arrives. */
function loseRecords() {
  // Has to be taken before the spy is set, or the replacement would call itself without end.
  const send = globalThis.fetch;
  return jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    // Fails before anything is sent. A `TypeError` is also what `fetch` rejects with when the
    // network is down. A request without a body becomes the text "undefined" and passes.
    if (String(request[1]?.body).includes('"operationName":"GetMe"')) throw new TypeError('No connection');
    return send(...request);
  });
}

test('saves a tick for offers at the second try, if the first answer was lost', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    screens: { [routes.info]: Info, [routes.account]: Empty },
  });
  // With an empty list at the start, the `marketingEmail` answer expected at the end can only come
  // from the saves below.
  await act(() => app.auth.updateUserInfo({ promotionalEmails: false, communicationPreferences: [] }));
  await app.open(routes.info);
  const save = await screen.findByTestId('account-info-form-submit-button');
  await waitFor(() => expect(save).toBeEnabled());
  await fireEvent.press(screen.getByRole('checkbox'));
  const send = globalThis.fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    // The server carries out the change before its answer is dropped, so the record is already new
    // while the app sees a failure.
    const answer = await send(...request);
    if (!String(request[1]?.body).includes('"operationName":"UpdateMe"')) return answer;
    // Only the first UpdateMe answer is lost. The second save uses the earlier `fetch` again.
    line.mockRestore();
    throw new TypeError('Lost');
  });
  await fireEvent.press(save);
  // The app has learned of the saved flag although the save seemed to fail. Box and record now
  // agree, and the second save must still bring the answer that goes with the tick.
  await waitFor(() => expect(app.auth.user?.details.promotionalEmails).toBe(true));
  await waitFor(() => expect(save).toBeEnabled());
  await fireEvent.press(save);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.account));
  expect(app.auth.user?.details.communicationPreferences).toContainEqual(
    expect.objectContaining({ id: 'marketingEmail', value: 'true' }),
  );
});

test('leaves a refusal alone when a guest unticks offers in vain, and ticks them again', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    screens: { [routes.info]: Info, [routes.account]: Empty },
  });
  // One answer is true and the other false. A save that gave every question the box's value would
  // make them equal, and the last expectation would notice.
  const answers = [
    { id: 'marketingEmail', value: 'true' },
    { id: 'marketingPush', value: 'false' },
  ];
  await act(() => app.auth.updateUserInfo({ communicationPreferences: answers }));
  await app.open(routes.info);
  const save = await screen.findByTestId('account-info-form-submit-button');
  await waitFor(() => expect(save).toBeEnabled());
  await fireEvent.press(screen.getByRole('checkbox'));
  // Nothing lifts this failure later, yet the second save has to succeed, so the test relies on
  // its striking a single request.
  await servers.control('failure', { operation: 'UpdateMe', code: 'INTERNAL_SERVER_ERROR' });
  await fireEvent.press(save);
  // Setting the answers above already sent one UpdateMe. The second is the save that fails.
  await waitFor(() => expect(app.sent('UpdateMe')).toHaveLength(2));
  await waitFor(() => expect(save).toBeEnabled());
  // The box is back where it was when the form opened, so there is no change of mind to pass on
  // and both answers must stay.
  await fireEvent.press(screen.getByRole('checkbox'));
  await fireEvent.press(save);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.account));
  expect(app.auth.user?.details.communicationPreferences).toMatchObject(answers);
});

describe('a guest whose details come late', () => {
  /** The record comes once the returned function is called. */
  async function openWithoutRecord(route: string, screen: ComponentType, params?: object) {
    // The first app signs the guest in and leaves the session behind. The second starts with
    // `email: null` and finds that session, but its GetMe requests fail from the first one on, so
    // it has a guest without details.
    const first = await renderWithOrdering({ servers, storeNumber: null });
    await first.unmount();
    const line = loseRecords();
    const app = await renderWithOrdering({
      servers,
      storeNumber: null,
      email: null,
      screens: { [route]: screen },
    });
    await app.open(route, params);
    // Nothing here asks for the record. The app itself has to try again once requests get through.
    return () => {
      line.mockRestore();
      return waitFor(() => expect(app.auth.user).not.toBeNull());
    };
  }

  test('can write to support', async () => {
    const topic = { categoryId: 'support-app', subcategoryId: 'support-app-idea' };
    const sendRecord = await openWithoutRecord(routes.supportForm, SupportForm, topic);
    await screen.findByTestId('email-input');
    await sendRecord();

    // A text input without `editable` can be edited, hence the default. The field may be filled
    // from the record or left open for typing; only an empty, locked one would keep the guest from
    // writing.
    const { value, editable = true } = screen.getByTestId('email-input').props;
    expect({ value, editable }).not.toEqual({ value: '', editable: false });
  });

  test('keeps the address that they are typing', async () => {
    const sendRecord = await openWithoutRecord(routes.address, DeliveryAddressContainer);
    // Typed while the record is still absent, so its arrival could reset the form or replace it
    // with the saved addresses.
    await fireEvent.changeText(await screen.findByTestId('delivery-unit-input'), '12B');
    await sendRecord();

    expect(screen.getByTestId('delivery-unit-input').props.value).toBe('12B');
    // Keeping the form open must not trap the guest in it: the way back to the saved addresses has
    // to work as well.
    await fireEvent.press(screen.getByTestId('back-to-saved-addresses'));
    expect(screen.queryByTestId('delivery-unit-input')).toBeNull();
  });
});

function Heart() {
  // Toggles restaurant b, while the tests below add a from elsewhere. Both ids are in the list
  // only if neither change was lost.
  const { toggleFavorite } = useFavoriteStore({ storeId: 'b', storeNumber: '2' });
  return <Text onPress={() => void toggleFavorite()}>heart</Text>;
}
const Wallet = () => <AddMethodButton label="addPaymentMethod" />;

test('lets a guest add a card who has verified their e-mail address on a computer', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    email: null,
    screens: { [ROUTES.ACCOUNT.PAYMENT.ROOT]: Wallet, [routes.addCard]: Empty },
    flags: { [LaunchDarklyFlag.ENABLE_UNVERIFIED_SAVED_PAYMENTS]: false },
  });
  // Signing in by text message verifies no e-mail address.
  await act(() => app.auth.signIn({ phoneNumber: '+17165550161' }));
  const [{ code: otpCode = '' }] = await servers.readOutbox();
  await act(() => app.auth.validateOtpCode({ otpCode }));
  // Waits for a definite false. Before the record arrives the value is undefined, which wouldn't
  // match.
  await waitFor(() => expect(app.auth.user?.details.emailVerified).toBe(false));

  await app.open(ROUTES.ACCOUNT.PAYMENT.ROOT);
  await fireEvent.press(await screen.findByTestId('add-new-payment-method'));
  await fireEvent.press(await screen.findByTestId('user-verification-modal-verify-button'));
  await waitFor(() => expect(screen.queryByTestId('user-verification-modal')).toBeNull());
  const [{ link = '' }] = (await servers.readOutbox()) as { link?: string }[];
  const jwt = new URL(link).searchParams.get('token') ?? '';
  const input = { email: 'jordan@example.com', jwt };
  // The link is redeemed by a bare mutation and not through `app.auth`, just as the app isn't
  // involved when a computer opens it. It has to find out by reading the record again.
  await app.client.mutate({ mutation: ValidateSignInLinkDocument, variables: { input } });

  await leaveAndReturnToApp();
  // Three seconds of real time for the new record to arrive. The next press must then lead
  // straight to the page for adding a card.
  await act(() => new Promise((resolve) => setTimeout(resolve, 3000)));
  await fireEvent.press(screen.getByTestId('add-new-payment-method'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.addCard);
});

describe('what the guest has changed on another phone', () => {
  /** Not by the app's client, which would know of the change. */
  async function changeElsewhere(details: object) {
    const query = `mutation ($details: UpdateUserDetailsInput!) { updateMe(details: $details) { cognitoId } }`;
    // The token belongs to the session of the app under test, so the server changes this same
    // guest's record.
    const authorization = `Bearer ${(await getCurrentSession())?.idToken}`;
    // The body has no `operationName`, so the replacements of `fetch` in these tests don't hold or
    // fail this request.
    const body = { query, variables: { details } };
    await requestJson(`${servers.addresses.main}/graphql`, { headers: { authorization }, body });
  }

  /** From now on the record's answers are read at once, but arrive only when the returned function is called. */
  function holdAnswers() {
    const send = globalThis.fetch;
    // All held answers wait for this one promise, so a single call releases them together.
    const { promise, resolve } = Promise.withResolvers<void>();
    const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      // Sending comes before waiting, so a held answer shows the record as it was before anything
      // that is saved meanwhile.
      const answer = await send(...request);
      if (String(request[1]?.body).includes('"operationName":"GetMe"')) await promise;
      return answer;
    });
    return () => {
      // Restoring affects later requests only. Those already held still finish, because they wait
      // for the promise and not for the spy.
      line.mockRestore();
      return act(async () => resolve());
    };
  }

  test('appears in the fields that they have left alone, and is never sent back', async () => {
    const app = await renderWithOrdering({
      servers,
      storeNumber: null,
      screens: { [routes.info]: Info, [routes.account]: Empty },
    });
    await app.open(routes.info);
    await fireEvent.changeText(await screen.findByTestId('account-info-zip-input'), 'M5V 2A7');
    // Both fields change elsewhere, but the guest has already typed a postal code here. The name
    // must follow the record and the postal code must not.
    await changeElsewhere({ name: 'Robin Roy', zipcode: 'K1A 0B1' });
    await leaveAndReturnToApp();
    await waitFor(() => expect(screen.getByTestId('account-info-name-input').props.value).toBe('Robin Roy'));
    expect(screen.getByTestId('account-info-zip-input').props.value).toBe('M5V 2A7');

    // The app doesn't read the record between this change and the save, so the form still shows
    // Robin Roy. If it sent every field, Robin Kay would be lost; only the postal code may go out.
    await changeElsewhere({ name: 'Robin Kay' });
    const save = screen.getByTestId('account-info-form-submit-button');
    await waitFor(() => expect(save).toBeEnabled());
    await fireEvent.press(save);
    await waitFor(() =>
      expect(app.auth.user?.details).toMatchObject({ name: 'Robin Kay', zipcode: 'M5V 2A7' }),
    );
  });

  // In the first row the page opens with `marketingEmail` true, in the second with no answers at
  // all. The guest touches no box in either, so the false from elsewhere must outlive the save.
  test.each([
    ['their', [{ id: 'marketingEmail', value: 'true' }]],
    ['their first', []],
  ])('stays when they save %s preferences before the record has been read again', async (_, known) => {
    const app = await renderWithOrdering({
      servers,
      storeNumber: null,
      screens: { [ROUTES.COMM_PREFS]: CommPreferences },
    });
    await act(() => app.auth.updateUserCommPrefs(known));
    await app.open(ROUTES.COMM_PREFS);
    const save = await screen.findByTestId('update-comm-pref-button');
    await changeElsewhere({ communicationPreferences: [{ id: 'marketingEmail', value: 'false' }] });
    // Has to come before the return to the app, or the new reading would finish before the press.
    const release = holdAnswers();
    await leaveAndReturnToApp();
    // Pressed while the page still knows only the old answers.
    await fireEvent.press(save);
    await release();
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.HOME));
    expect(app.auth.user?.details.communicationPreferences).toMatchObject([
      { id: 'marketingEmail', value: 'false' },
    ]);
  });

  test('stays among their favourite restaurants', async () => {
    const app = await renderWithOrdering({
      servers,
      storeNumber: null,
      screens: { [routes.account]: Heart },
    });
    await app.open(routes.account);
    await changeElsewhere({ favoriteStores: [{ storeId: 'a', storeNumber: '1' }] });
    const release = holdAnswers();
    await leaveAndReturnToApp();
    await fireEvent.press(screen.getByText('heart'));
    await release();
    // Both restaurants must be there, with the one just added in front.
    await waitFor(() =>
      expect(app.auth.user?.details.favoriteStores).toMatchObject([{ storeId: 'b' }, { storeId: 'a' }]),
    );
  });

  test('stays if the record can’t be read when they change a list of it', async () => {
    const app = await renderWithOrdering({
      servers,
      storeNumber: null,
      screens: { [ROUTES.COMM_PREFS]: CommPreferences, [routes.account]: Heart },
    });
    // The spy still lets the toasts through. Its calls tell when each of the two failed changes
    // has ended.
    const tell = jest.spyOn(toasts, 'announceToast');
    // Opened first so that the heart stays mounted beneath the preferences page and can be pressed
    // from there.
    await app.open(routes.account);
    await app.open(ROUTES.COMM_PREFS);
    const save = await screen.findByTestId('update-comm-pref-button');
    const elsewhere = {
      communicationPreferences: [{ id: 'marketingEmail', value: 'false' }],
      favoriteStores: [{ storeId: 'a', storeNumber: '1' }],
    };
    await changeElsewhere(elsewhere);
    // Only GetMe fails from here on. A change sent without a fresh record would still reach the
    // server and overwrite the lists, which the comparison with `elsewhere` would reveal.
    const line = loseRecords();
    await leaveAndReturnToApp();
    await fireEvent.press(save);
    await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
    // The heart lies under the current page and counts as hidden, so the query has to include
    // hidden elements.
    await fireEvent.press(screen.getByText('heart', { includeHiddenElements: true }));
    await waitFor(() => expect(tell).toHaveBeenCalledTimes(2));
    expect(tell).toHaveBeenLastCalledWith({ variant: 'error', messageId: 'updateInfoError' });

    line.mockRestore();
    await act(() => app.auth.refreshCurrentUser());
    expect(app.auth.user?.details).toMatchObject(elsewhere);
    // The same press that failed before now adds b in front of a, since the record can be read
    // again.
    await fireEvent.press(screen.getByText('heart', { includeHiddenElements: true }));
    await waitFor(() =>
      expect(app.auth.user?.details.favoriteStores).toMatchObject([{ storeId: 'b' }, { storeId: 'a' }]),
    );
  });

  test('doesn’t come back late over what they have saved here meanwhile', async () => {
    const app = await renderWithOrdering({ servers, storeNumber: null });
    const release = holdAnswers();
    await leaveAndReturnToApp();
    // Saved while an older answer is still on its way, so that answer holds the former postal
    // code.
    await act(() => app.auth.updateUserInfo({ zipcode: 'M5V 2A7' }));
    await release();
    // Gives the released answer time to do damage; checking at once could pass before it was
    // handled.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(app.auth.user?.details.zipcode).toBe('M5V 2A7');
  });
});

test('reads the record once at the start, and again only after the guest was elsewhere', async () => {
  const app = await renderWithOrdering({ servers, storeNumber: null });
  // Going inactive without reaching the background doesn't count as being elsewhere, so it must
  // cause no second reading.
  await changeAppState('active', 'inactive', 'active');
  expect(app.sent('GetMe')).toHaveLength(1);
  await leaveAndReturnToApp();
  await waitFor(() => expect(app.sent('GetMe')).toHaveLength(2));
});
