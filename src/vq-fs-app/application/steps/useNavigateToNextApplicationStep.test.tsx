/*
 * Renders a small step whose press runs `navigateToNextStep`, then checks the route it leads to.
 * The fake back end must be set up before `moveOn`, which renders and presses at once.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { consentTable } from '../../api/table/customer/consent';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { useKycApplication } from '../store/kycApplicationContext';
import { useNavigateToNextApplicationStep } from './useNavigateToNextApplicationStep';

/**
 * The label shows whether the store notes the check as done, which makes a dispatch visible on the
 * screen.
 */
function Step() {
  const { navigateToNextStep } = useNavigateToNextApplicationStep(useFsNavigation());
  const isChecked = useKycApplication().store.creditApplicationStatus?.isPostWaterfallCheckCompleted;
  return <Text onPress={() => navigateToNextStep('credit')}>{isChecked ? 'Checked' : 'Next'}</Text>;
}

const application = { status: 'IN_PROGRESS', isSubmitted: true, decision: 'APPROVED' } as const;

async function moveOn() {
  const app = await renderInFs(<Step />, { route: 'employmentStatus' });
  await fireEvent.press(screen.getByText('Next'));
  // A function rather than a name, because the navigation may happen after the press has returned.
  return () => app.currentRoute()?.name;
}

test('an approved applicant goes on by what the back end holds, and the check is noted as done', async () => {
  const { answer } = fakeApplicant({ application: { ...application, subAccountType: 'UNSECURED' } });
  answer(consentTable.getConsent, () => ({ CREDIT_DISCLOSURE_AGREEMENT: { grantedAt: '' } }));
  const route = await moveOn();

  await waitFor(() => expect(route()).toBe('accountPendingHardCheck'));
  // The step now lies under the pushed screen and counts as hidden, so the query has to include
  // hidden elements.
  expect(screen.getByText('Checked', { includeHiddenElements: true })).toBeTruthy();
});

test('one whose consents can’t be read stays, and is told so', async () => {
  const { answer } = fakeApplicant({ application: { ...application, subAccountType: 'SECURED' } });
  // The consent read itself turns this into `undefined`. The applicant stays because no screen can
  // be chosen without it.
  answer(consentTable.getConsent, () => Promise.reject(refusal(500)));
  const route = await moveOn();

  await screen.findByText(/where your application stands/);
  expect(route()).toBe('employmentStatus');
});
