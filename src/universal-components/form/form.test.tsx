import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Formik, type FormikConfig, type FormikValues } from 'formik';
import type { ReactNode } from 'react';
import {
  FormikCheckbox,
  FormikFormControl,
  FormikInput,
  FormikNumberInput,
  FormikRadio,
  FormikResetButton,
  FormikSubmitButton,
  FormikSwitch,
  FormikToggleButtonGroup,
} from '..';

const renderForm = (children: ReactNode, config: Partial<FormikConfig<FormikValues>>) =>
  render(
    <Formik<FormikValues> initialValues={{}} onSubmit={() => {}} {...config}>
      {children}
    </Formik>,
  );

test('an error shows when its field has been left, and goes when it is mended', async () => {
  const onChangeText = jest.fn();
  await renderForm(
    <FormikFormControl name="email" label="E-mail">
      <FormikInput testID="email" onChangeText={onChangeText} inputProps={{ onBlur: onChangeText }} />
    </FormikFormControl>,
    {
      initialValues: { email: '' },
      validate: ({ email }) => (email.includes('@') ? {} : { email: 'Enter a full address' }),
    },
  );
  await userEvent.type(screen.getByTestId('email'), 'sam', { skipBlur: true });
  expect(screen.queryByText('Enter a full address')).toBeNull();
  await userEvent.type(screen.getByTestId('email'), '!');
  expect(screen.getByText('Enter a full address')).toBeTruthy();
  await userEvent.type(screen.getByTestId('email'), '@example.com');
  expect(screen.queryByText('Enter a full address')).toBeNull();
  expect(onChangeText).not.toHaveBeenCalled();
});

test('every control writes its field, and the buttons send and reset the form', async () => {
  const onSubmit = jest.fn(async (_values: FormikValues) => {});
  const initialValues = { terms: false, guests: 2, day: 'today', size: 's' };
  await renderForm(
    <>
      <FormikCheckbox name="terms">Terms</FormikCheckbox>
      <FormikSwitch name="news" testID="news" />
      <FormikFormControl name="guests">
        <FormikNumberInput testID="guests" numberInputProps={{ min: 1, max: 12 }} />
      </FormikFormControl>
      <FormikToggleButtonGroup name="day" options={[{ value: 'tomorrow', label: 'Tomorrow' }]} />
      <FormikRadio.Group name="size">
        <FormikRadio value="l">Large</FormikRadio>
      </FormikRadio.Group>
      <FormikSubmitButton>Send</FormikSubmitButton>
      <FormikResetButton>Start again</FormikResetButton>
    </>,
    { initialValues, onSubmit },
  );
  await userEvent.press(screen.getByRole('checkbox', { name: 'Terms' }));
  await fireEvent.press(screen.getByTestId('news'));
  await userEvent.clear(screen.getByTestId('guests'));
  await userEvent.type(screen.getByTestId('guests'), '40');
  await userEvent.press(screen.getByText('Tomorrow'));
  await userEvent.press(screen.getByText('Large'));
  await userEvent.press(screen.getByText('Send'));
  expect(onSubmit.mock.calls[0][0]).toEqual({
    terms: true,
    news: true,
    guests: 12,
    day: 'tomorrow',
    size: 'l',
  });
  await userEvent.press(screen.getByText('Start again'));
  await userEvent.press(screen.getByText('Send'));
  expect(onSubmit.mock.calls[1][0]).toEqual(initialValues);
});

test('while the form is sent, its fields and buttons take nothing, unless a button insists', async () => {
  const onSubmit = jest.fn(() => new Promise<void>(() => {}));
  await renderForm(
    <>
      <FormikFormControl name="note">
        <FormikInput testID="note" />
      </FormikFormControl>
      <FormikSubmitButton testID="send">Send</FormikSubmitButton>
      <FormikSubmitButton testID="insist" isDisabled={false}>
        Send again
      </FormikSubmitButton>
      <FormikResetButton testID="reset">Start again</FormikResetButton>
    </>,
    { initialValues: { note: 'Ring twice' }, onSubmit },
  );
  await userEvent.press(screen.getByTestId('send'));
  for (const id of ['note', 'send', 'reset']) expect(screen.getByTestId(id)).toBeDisabled();
  await userEvent.press(screen.getByTestId('send'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByTestId('insist'));
  expect(onSubmit).toHaveBeenCalledTimes(2);
});
