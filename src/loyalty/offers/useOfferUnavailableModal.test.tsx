/*
 * Opens the dialog through a small host component, presses each of its two buttons in turn, and
 * checks the calls that follow.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { useOfferUnavailableModal } from './useOfferUnavailableModal';

/**
 * The hook returns a component along with its opener, so the dialog must be rendered here before
 * it can appear.
 */
function Redemption(options: Parameters<typeof useOfferUnavailableModal>[0]) {
  const [Dialog, open] = useOfferUnavailableModal(options);
  return (
    <>
      <Button title="Redeem" onPress={() => open()} />
      <Dialog heading="This offer isn’t available" />
    </>
  );
}

// The second value lists the expected calls of navigate: [] means none, and [['/home']] means one
// call with one argument.
test.each([
  ['dialog-confirm-btn', []],
  ['dialog-cancel-btn', [['/home']]],
])('%s ends the redemption, and leads to %j', async (button, destinations) => {
  const options = { onCancelRedemption: jest.fn(), navigate: jest.fn() };
  await renderWithProviders(<Redemption {...options} />);
  await fireEvent.press(screen.getByText('Redeem'));
  // The find query waits for the button, which appears only once the dialog is open.
  await fireEvent.press(await screen.findByTestId(button));
  expect(options.onCancelRedemption).toHaveBeenCalledTimes(1);
  expect(options.navigate.mock.calls).toEqual(destinations);
});
