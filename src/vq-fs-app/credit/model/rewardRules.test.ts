/*
 * Checks when a purchase is too small to earn and how its rate is expressed otherwise.
 */
import { cad } from '../../api/table/banking/accounts';
import { getEarning } from './rewardRules';

// A purchase that equals its threshold earns: 395 does, 394 doesn't. A multiplier of 0.3 becomes
// one point per 300 cents, since 1 / 0.3 is rounded down to 3.
it.each([
  [30, 'GAS', 'SECURED', 3, { kind: 'tooSmall', thresholdCents: 45 }],
  [30, 'GAS', undefined, 3, { kind: 'earns', points: 3, perCents: 100 }],
  [394, 'OTHER', 'SECURED', 0.25, { kind: 'tooSmall', thresholdCents: 395 }],
  [395, 'OTHER', 'SECURED', 0.25, { kind: 'earns', points: 1, perCents: 400 }],
  [194, 'OTHER', 'UNSECURED', 0.3, { kind: 'tooSmall', thresholdCents: 195 }],
  [195, 'OTHER', 'UNSECURED', 0.3, { kind: 'earns', points: 1, perCents: 300 }],
  [500, 'GAS', 'UNSECURED', 0, { kind: 'earns', points: 1, perCents: 100 }],
  [-500, 'GAS', 'UNSECURED', 3, undefined],
] as const)(
  '%i cents for %s on a %s card at %d points a dollar',
  (cents, rewardsMerchantCategory, card, loyaltyMultiplier, earning) => {
    expect(getEarning({ amount: cad(cents), rewardsMerchantCategory, loyaltyMultiplier }, card)).toEqual(
      earning,
    );
  },
);
