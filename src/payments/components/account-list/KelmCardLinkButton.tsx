/*
 * Picks one of two link descriptions by whether the guest has a prepaid method, and renders
 * nothing while the direct pay flag is off.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { usePaymentContext } from '../../paymentContext';

const TO_CARD = { label: 'myKelmCardLink', to: routes.kelmCard, testID: 'manage-kelm-card' } as const;
const TO_NEW_CARD = {
  label: 'addKelmCard',
  to: routes.accountLoadPrepaidCard,
  testID: 'add-new-kelm-card',
} as const;

/** Leads to the guest's KelmCard, or to getting one. */
export function KelmCardLinkButton() {
  const { formatMessage } = useIntl();
  const { getPrepaidPaymentMethod } = usePaymentContext();
  const enableDirectPay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY);
  // Stands after the hooks, which React needs to run in the same order on every render.
  if (!enableDirectPay) return null;
  // `label` is a message id and is translated below; the remaining `to` and `testID` are spread
  // onto the button.
  const { label, ...link } = getPrepaidPaymentMethod() ? TO_CARD : TO_NEW_CARD;
  return (
    <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} {...link}>
      {formatMessage({ id: label })}
    </ActionButton>
  );
}
