/*
 * Renders the two credit question screens for a fake applicant and drives them as a user would:
 * find a field by its saved value, type, press Save. Both run in edit mode, where a successful
 * save leads to the confirmation and a failed one stays put.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { cad } from '../../api/table/banking/accounts';
import { kycTable } from '../../api/table/customer/kyc';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { SignupCreditFinancial } from './SignupCreditFinancial';
import { SignupCreditQuebec } from './SignupCreditQuebec';

/**
 * Looked up at each call, so it reflects the latest render.
 */
const save = () => screen.getByRole('button', { name: 'Save' });

test('a changed payment is capped, saved in whole cents, and records no step', async () => {
  const { held } = fakeApplicant({
    record: {
      employmentStatus: 'RETIRED',
      monthlyCreditLoanPayments: cad(110),
      sourceOfIncome: ['PENSION_INCOME'],
    },
  });
  const { currentRoute } = await renderInFs({ SignupCreditQuebec }, { params: { edit: true } });
  // Waiting for the saved value also waits for the record to load.
  const payments = await screen.findByDisplayValue('1.1');
  // One cent above the limit.
  await fireEvent.changeText(payments, '10000.01');
  expect(save()).toBeDisabled();
  // In floating point, 19.99 * 100 is slightly below 1999, so this amount shows whether the cents
  // are rounded properly.
  await fireEvent.changeText(payments, '19.99');
  await userEvent.press(save());
  expect([held.record.monthlyCreditLoanPayments, held.progress]).toEqual([cad(1999), undefined]);
  expect(currentRoute()).toMatchObject({ name: 'confirmYourInformation', params: { accountType: 'credit' } });
});

test('an emptied amount is not saved, and a failed save is logged without what was sent', async () => {
  const { answer } = fakeApplicant({
    record: { yearlyIncome: cad(5_200_000), monthlyExpenses: cad(0), livingArrangement: 'OWN' },
  });
  // The refusal is built with the request body, which puts the typed amount within reach of the
  // error that gets logged.
  answer(kycTable.patchKycApplication, (body) => Promise.reject(refusal(500, body)));
  const { logger, currentRoute } = await renderInFs(
    { SignupCreditFinancial },
    { params: { accountType: 'credit', edit: true } },
  );
  // 5,200,000 cents, shown without decimals.
  const income = await screen.findByDisplayValue('52,000');
  await fireEvent.changeText(income, '');
  expect(save()).toBeDisabled();
  await fireEvent.changeText(income, '61000');
  await userEvent.press(save());
  expect(await screen.findByText('[FsClientError]: Request failed with status code 500')).toBeOnTheScreen();
  expect(logger.error.mock.lastCall[0]).not.toContain('61000');
  expect(currentRoute()?.name).toBe('SignupCreditFinancial');
});
