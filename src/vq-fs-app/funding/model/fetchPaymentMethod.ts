import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getPaymentMethods } from '../../api/banking/funding';
import {
  type FundingMethod,
  type FundingMethodsAnswer,
  FundingTitleEnum,
} from '../../api/table/banking/funding';
import { type FundingScreenRequest, FundingScreens } from './fundingScreens';

type MethodOrder = Partial<Record<FundingMethod, number>>;

/** The methods that guests are offered, each with its place in the list. */
export const fundingMethodOrder: MethodOrder = { [FundingTitleEnum.eft]: 0 };

/** The list is skipped for a guest who has funded before and could only choose the debit card. */
export function validateUserPaymentMethod(answer: FundingMethodsAnswer, order = fundingMethodOrder) {
  const places: { key: FundingMethod; isUsedBefore: boolean }[] = [];
  for (const [name, { isUsedBefore }] of Object.entries(answer)) {
    const key = name as FundingMethod;
    const place = order[key];
    if (place !== undefined) places[place] = { key, isUsedBefore };
    const methodTypes = places.filter(Boolean);
    if (isUsedBefore && methodTypes.length === 1 && methodTypes[0].key === FundingTitleEnum.debit) {
      return { methodTypes, showMethodList: false };
    }
  }
  return { methodTypes: places.filter(Boolean), showMethodList: true };
}

/** The first screen of the sheet; null when the methods can't be read. */
export async function fetchPaymentMethod(): Promise<FundingScreenRequest | null> {
  try {
    const { methodTypes, showMethodList } = validateUserPaymentMethod(await accepted(getPaymentMethods()));
    const keys = methodTypes.map(({ key }) => key);
    return showMethodList
      ? { screen: FundingScreens.AddFund, payload: { fundingMethod: keys, showAddCard: false } }
      : { screen: FundingScreens.AmountSelect, payload: { fundingMethods: keys } };
  } catch (error) {
    logFsFailure('Unable to fetch the funding methods')(error);
    return null;
  }
}
