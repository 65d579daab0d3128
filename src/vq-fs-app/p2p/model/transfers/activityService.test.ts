/*
 * Runs the transfer lists against a fake API: how rows get their profiles, how they are grouped by
 * day, and which endpoint and type an action on a row leads to.
 */
import { p2pTable } from '../../../api/table/banking/p2p';
import { fakeApi } from '../../../testing/fakeApi';
import { profileOf, transferOf } from '../../../testing/p2pFixtures';
import {
  getActivitiesWithProfileData,
  getRequestsWithProfileData,
  groupActivitiesByDate,
} from './activityService';
import { handleAction } from './rowActions';

// The guest is in all three rows but is asked for once. The missing receiver leaves an empty place
// between the commas, and Ann, for whom no profile comes back, leaves her row without a sender
// rather than failing the page.
test('a page gets its profiles from one call', async () => {
  const answer = fakeApi();
  const cash = transferOf({ senderId: 'id-ann', receiverId: 'id-me' });
  answer(p2pTable.getActivities, () => [transferOf(), transferOf({ receiverId: undefined }), cash]);
  const profiles = answer(p2pTable.getUsersProfileById, () => [profileOf('bob'), profileOf('me')]);

  const rows = await getActivitiesWithProfileData('everyday', { finalBalance: 0 });

  expect(profiles.mock.calls.map(([, path]) => decodeURIComponent(path))).toEqual([
    '/profiles?ids=id-me,id-bob,,id-ann',
  ]);
  expect(rows.map(({ sender, receiver }) => [sender?.alias, receiver?.alias])).toEqual([
    ['me', 'bob'],
    ['me', undefined],
    [undefined, 'me'],
  ]);
});

// No answer is set up for the profiles. The purchase must therefore come back without that call,
// and the second page must pass the 404 on instead of showing rows without names.
test('a page without people asks for no profiles; with people, it fails when they do', async () => {
  const answer = fakeApi();
  const purchase = transferOf({ senderId: undefined, receiverId: undefined });
  answer(p2pTable.getPendingTransactions, () => [purchase]);
  expect(await getRequestsWithProfileData('everyday')).toEqual([purchase]);

  answer(p2pTable.getPendingTransactions, () => [transferOf()]);
  await expect(getRequestsWithProfileData('everyday')).rejects.toThrow('404');
});

// The first and last rows are almost a day apart but share 4 March, so they form one group
// although a row of another day stands between them. Groups keep the order in which their days
// first appear.
test('rows are grouped by their day in UTC', () => {
  const times = ['2026-03-04T23:59:00Z', '2026-03-03T23:00:00Z', '2026-03-04T00:01:00Z'];
  expect(groupActivitiesByDate(times.map((updatedAt, id) => ({ id, updatedAt })))).toEqual([
    { title: 'March 4, 2026', data: [0, 2].map((id) => ({ id, updatedAt: 'March 4, 2026' })) },
    { title: 'March 3, 2026', data: [{ id: 1, updatedAt: 'March 3, 2026' }] },
  ]);
});

// The same endpoint serves cash and requests, so the type has to follow from the kind of row.
// Declining is not listed because it sends no type.
test.each([
  ['accept', 'CASH_RECEIVED', 'putAcceptRequest', 'Send'],
  ['confirm', 'REQUEST_RECEIVED', 'putAcceptRequest', 'Request'],
  ['cancel', 'CASH_SENT', 'putCancelTransaction', 'Send'],
  ['cancel', 'REQUEST_SENT', 'putCancelTransaction', 'Request'],
  ['ignore', 'CASH_RECEIVED', 'putIgnoreRequest', 'Send'],
  ['ignore', 'REQUEST_RECEIVED_UN_DISCOVERABLE', 'putIgnoreRequest', 'Request'],
] as const)('"%s" on a row %s is %s with "%s"', async (action, requestType, endpoint, type) => {
  const called = fakeApi()<unknown, void>(p2pTable[endpoint], () => {});
  await handleAction(action, 'first', requestType);
  expect(called).toHaveBeenCalledWith({ type }, expect.stringContaining('/first/'));
});
