/*
 * Repeats a read of the credit application and lets the given judge decide what it means. Only a
 * pass reaches the caller; a refusal opens the denied screen here.
 */
import { accepted } from '../../api/answers';
import { getCreditApplication } from '../../api/customer/applications';
import type { Application } from '../../api/table/customer/applications';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { type PollOptions, usePoll } from '../steps/usePoll';
import type { Verdict } from './statusRouting';

/** Polls the credit application until `judge` finds it passed or refused. */
export function useCreditVerdict(
  judge: (application: Application) => Verdict,
  onPassed: (application: Application) => unknown,
  options?: PollOptions,
) {
  const navigation = useFsNavigation();
  usePoll(async () => {
    const application = await accepted(getCreditApplication());
    // Checked after the request, so an answer that arrives once the screen has lost focus is
    // dropped.
    if (!application || !navigation.isFocused()) return;
    const verdict = judge(application);
    if (verdict === 'passed') await onPassed(application);
    if (verdict === 'refused') navigation.navigate('CreditDenied');
  }, options);
}
