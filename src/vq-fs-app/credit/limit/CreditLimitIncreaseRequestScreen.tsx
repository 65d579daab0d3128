/*
 * Wraps CreditLimitForm for a guest who already has a credit account, and names the present limit
 * in the intro.
 */
import { useCreditAccount } from '../../accounts/accountSelectors';
import { Intro } from '../../components/content/Intro';
import { Header } from '../../components/screen/Header';
import { getCopy, interpolate } from '../../copy/copy';
import { convertCentsToDollars } from '../../format/money';
import { formatDollars } from '../model/amountTexts';
import { CreditLimitForm } from './CreditLimitForm';

export function CreditLimitIncreaseRequestScreen() {
  const copy = getCopy().CreditLimitIncreaseRequest;
  // The account stores cents and the text shows dollars, so 50,000 becomes 500. Without an account
  // the limit counts as 0.
  const limit = formatDollars(convertCentsToDollars(useCreditAccount()?.creditLimitCents ?? 0));
  return (
    <CreditLimitForm
      header={<Header title={copy.headerTitle} />}
      intro={<Intro title={copy.pageTitle}>{interpolate(copy.pageSubtitle, { limit })}</Intro>}
      cta={copy.cta}
    />
  );
}
