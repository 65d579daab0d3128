/*
 * Fills in the tax screen by its labels and roles, then checks the payload handed to `dispatch`.
 * The context holds a mock `dispatch` and fixed answers, so nothing is really stored and the last
 * call is what the step would have saved. Each test opens the step in edit mode, where saving
 * leads to the confirmation screen.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderInFs } from '../../testing/renderInFs';
import type { TaxInformation } from '../store/applicationStore';
import { KycApplicationContext } from '../store/kycApplicationContext';
import { SignupDebitTaxInformationScreen } from './SignupDebitTaxInformationScreen';

const save = () => screen.getByRole('button', { name: 'Save' });
/**
 * Both yes-or-no questions have the same option names, so the index tells them apart by their
 * order on the screen: 0 is tax outside Canada, 1 is having a tax number.
 */
const choose = (name: string, index = 0) => userEvent.press(screen.getAllByRole('radio', { name })[index]);

async function open(taxInformation?: TaxInformation) {
  const dispatch = jest.fn();
  const rendered = await renderInFs(
    <KycApplicationContext value={{ store: { taxInformation }, dispatch }}>
      <SignupDebitTaxInformationScreen />
    </KycApplicationContext>,
    { route: 'SignupDebitTaxInformation', params: { edit: true } },
  );
  return { ...rendered, dispatch };
}

test('a resident of Canada alone needs a whole SIN', async () => {
  const { dispatch, currentRoute } = await open();
  await choose('No');
  await userEvent.type(screen.getByLabelText(/SIN/), '04645428');
  expect(save()).toBeDisabled();
  // Typing adds to what the field holds: the eight digits before were one short, and this ninth
  // completes 046-454-286.
  await userEvent.type(screen.getByLabelText(/SIN/), '6');
  await userEvent.press(save());
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({ sin: '046-454-286', taxOutsideCa: false });
  expect(currentRoute()).toMatchObject({
    name: 'confirmYourInformation',
    params: { accountType: 'deposit' },
  });
});

test('a resident abroad needs a country, and a tax number or a reason', async () => {
  const { dispatch } = await open();
  await choose('Yes');
  // Index 1 exists only after the first 'Yes' has brought up the second question.
  await choose('Yes', 1);
  // The number comes before the country, so the missing country alone keeps the button disabled.
  await userEvent.type(screen.getByLabelText('Tax identification number'), '77');
  expect(save()).toBeDisabled();
  await userEvent.press(screen.getByRole('button', { name: /^Country/ }));
  await choose('United States');
  expect(save()).toBeEnabled();

  // Answering 'No' empties the number typed above, which is why the payload ends with a `tin` of
  // ''.
  await choose('No', 1);
  expect(save()).toBeDisabled();
  await userEvent.press(screen.getByRole('button', { name: /^Why don’t you/ }));
  await choose('The country doesn’t issue them');
  await userEvent.press(save());
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({ taxCountry: 'US', tin: '', tinExists: false });
});

test('reopened, the step starts from its answers', async () => {
  const answers = { sin: '046-454-286', taxOutsideCa: true, taxCountry: 'US', tinExists: true, tin: '77' };
  const { dispatch } = await open(answers);
  await userEvent.press(save());
  // The payload also carries an undefined `tinNotPresentReason`, which toEqual treats as absent;
  // toStrictEqual would fail here.
  expect(dispatch.mock.lastCall[0].payload).toEqual(answers);
});
