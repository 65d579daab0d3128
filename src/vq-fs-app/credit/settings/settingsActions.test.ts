/*
 * Checks which actions a card is offered without the flag, and which route the limit increase
 * opens for each pairing of card type and deposit status. The flag and the API answers are faked,
 * while the real list builder and its press handler run.
 */
import { securedFundingTable } from '../../api/table/banking/bankLink';
import { getCopy } from '../../copy/copy';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { cardManagementActions } from './settingsActions';

const flag = jest.spyOn(LaunchDarkly, 'fetchBoolFlag');

it('offers no increase without its flag', async () => {
  flag.mockResolvedValue(false);
  expect((await cardManagementActions(getCopy())).map(({ id }) => id)).toEqual([
    'reissue',
    'reset-pin',
    'statements',
  ]);
});

it.each([
  ['UNSECURED', 'HELD', 'CreditLimitIncreaseEducation'],
  ['SECURED', 'HELD', 'CreditLimitIncreasePending'],
  ['SECURED', 'SETTLED', 'creditLimitIncreaseRequest'],
  ['SECURED', 'unreadable', 'creditLimitIncreaseRequest'],
  [undefined, 'HELD', 'creditLimitIncreaseRequest'],
] as const)('leads a %s card whose deposit is %s to %s', async (subAccountType, status, route) => {
  flag.mockResolvedValue(true);
  fakeApi()(securedFundingTable.getSecuredFundingTransactions, () => {
    // A deposit that can't be read must not block the guest: the expected route is still the
    // request form.
    if (status === 'unreadable') throw refusal(500);
    return { latestSecuredFundingAttempt: { status } };
  });
  const navigate = jest.fn();
  // With the flag on, the increase stands second, right after the reissue, hence the skipped first
  // element.
  const [, increase] = await cardManagementActions(getCopy(), subAccountType);
  await increase.onRouteHandle?.({ navigate, isFocused: () => true } as never);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual([route]);
});
