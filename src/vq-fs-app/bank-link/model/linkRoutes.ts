import { AccountType, type SubAccountType } from '../../api/table/banking/accounts';
import type { FsRoute, NavigationTarget } from '../../navigation/routes';

export interface LinkParams {
  token: string;
  /** Where the guest returns to with a linked account. */
  routeBack: FsRoute;
  /** The account whose fund token it is; the credit account unless given. */
  accountType?: AccountType;
  subAccountType?: SubAccountType;
}

/** The step at which this attempt began. */
export const getLinkStep = ({ token, routeBack, accountType }: LinkParams): NavigationTarget => ({
  route: accountType === AccountType.deposit ? 'eftAccountLink' : 'creditLimitAccountLink',
  params: { token, routeBack },
});

/** The screen to return to when the bank has refused the link. */
export function getRefusalTarget(link: LinkParams): NavigationTarget {
  if (link.accountType === AccountType.deposit) return getLinkStep(link);
  if (link.routeBack === 'creditLimitIncreaseRequest') return { route: link.routeBack };
  return { route: 'creditLimitFunding', params: { subAccountType: link.subAccountType } };
}
