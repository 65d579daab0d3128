import { fireEvent, screen } from '@testing-library/react-native';

const rest = {
  nameOnCard: 'Robin Doe',
  expiry: '12/45',
  cvv: '123',
  billingStreetAddress: '25 Portland Street',
  billingCity: 'Toronto',
  billingState: 'ON',
  billingZip: 'M5V 2M9',
};

/** Fills the card form in sight, once it is there. Not every form asks for a name. */
export async function typeCard(cardNumber = '5105105105105100') {
  await fireEvent.changeText(await screen.findByTestId('cardNumber'), cardNumber);
  for (const [field, text] of Object.entries(rest)) {
    const input = screen.queryByTestId(field);
    if (input) await fireEvent.changeText(input, text);
  }
}
