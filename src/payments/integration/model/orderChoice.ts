import { addSignOutTask } from '@/core/storage/signOutTasks';
import { addCreditCardDetails, type PaymentMethod } from './methods';

// What the guest has chosen to pay this order with. The payment page closes when they look at their cart again.

let choice: PaymentMethod | undefined;

const forget = () => {
  choice = undefined;
};

/** With an id, only if that method is the choice. */
export function forgetOrderChoice(id = choice?.id) {
  if (id === choice?.id) forget();
}

export function keepOrderChoice(method: PaymentMethod | undefined) {
  choice = method;
  addSignOutTask(forget);
}

/** The id by which the main layer knows the method. It has none for a card that is still being typed. */
export const getMainId = ({ id }: PaymentMethod) => (id === addCreditCardDetails.id ? '' : id);

/** Nothing if the main layer has let go of the choice since, as it does when an order has been placed. */
export const recallOrderChoice = (mainId: string) =>
  choice && getMainId(choice) === mainId ? choice : undefined;
