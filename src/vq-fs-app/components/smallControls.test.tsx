/*
 * Renders small controls and the error screen inside the mini-app's test wrapper, and checks them
 * through what a user can see and press. The controls are mounted together, so the queries also
 * show that they don't get in each other's way.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { AccountType, SubAccountType } from '../api/table/banking/accounts';
import { CardProduct } from '../api/table/banking/cards';
import { FSEntry } from '../root/FSEntry';
import { renderInFs } from '../testing/renderInFs';
import { Ellipse } from './controls/Ellipse';
import { QuickActionCard } from './controls/QuickActionCard';
import { CardRadioButtons } from './debug/CardRadioButtons';
import { KycRadioButtons } from './debug/KycRadioButtons';
import { ErrorScreen } from './screen/ErrorScreen';

// Only the second row is given a choice; the first starts with nothing selected.
test('the radio rows mark the given choice and report a new one', async () => {
  const handler = jest.fn();
  await renderInFs(
    <>
      <CardRadioButtons handler={handler} />
      <KycRadioButtons kycApplicationAccountType={SubAccountType.Secured} handler={handler} />
    </>,
  );
  // `getByRole` throws on more than one match, so this also proves that no other radio in either
  // row is checked.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Secured Credit');
  await userEvent.press(screen.getByText('PREPAID card'));
  await userEvent.press(screen.getByText('Deposit acc'));
  // Both rows share one handler, so this checks the order of the reports and that each press sends
  // a single argument.
  expect(handler.mock.calls).toEqual([[CardProduct.PREPAID], [AccountType.deposit]]);
});

test('the entry tile and a quick-action card can be pressed over the backdrop', async () => {
  const onPress = jest.fn();
  await renderInFs(
    <>
      <Ellipse fill="white" />
      <FSEntry onPress={onPress} />
      <QuickActionCard variant="Help" headline="Get help" testID="help" onPress={onPress} />
    </>,
  );
  await userEvent.press(screen.getByText('FSEntry'));
  await userEvent.press(screen.getByTestId('help-text'));
  // The two controls share the handler, so a count of 2 means that both presses got through.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the error screen shows the message that it was opened with', async () => {
  await renderInFs({ ErrorScreen }, { params: { message: 'No such card' } });
  // The dot doesn't match a line break, but `\s+` does, so the copy's text and the message may
  // stand on separate lines.
  expect(screen.getByText(/^Oops!.*\s+No such card$/)).toBeOnTheScreen();
});
