/*
 * Opens the form for a new card in a bottom sheet and logs the steps around it. The returned
 * function logs the click and the opening before it opens the sheet; leaving the form logs a
 * closing, and adding a card logs a save first. The events carry the same path and modal name,
 * which ties them together in reports.
 */
import { useAppDependencies } from '@/core/container/appContext';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { AddPaymentMethodModal } from '../card-form/AddPaymentMethodModal';

const DESTINATIONS = ['analytics', 'marketing'] as const;
/** Reports know the sheet by this path, whichever screen opens it. */
const path = '/scan';

/** Gives the function that opens the card form in the app's sheet. */
export function useAddPaymentMethodSheet(currentTab?: string) {
  const { logger } = useAppDependencies();
  const { openSheet, closeSheet } = useAppSheet();
  // Any tab but 'kelm-card', or none at all, is reported as scan and pay.
  const modal =
    currentTab === 'kelm-card' ? 'kelm_card_add_payment_method' : 'scan_and_pay_add_payment_method';
  const logSheet = (event: 'modal_opened' | 'modal_closed') =>
    logger.event(event, { path, modal, modal_type: 'bottom_sheet' }, DESTINATIONS);

  // Adding a card ends the visit, so this also closes the sheet.
  const onCardAdded = () => {
    logger.event('element_clicked', { path, element: 'button', element_name: 'save', modal }, DESTINATIONS);
    logSheet('modal_closed');
    closeSheet();
  };

  return () => {
    logger.event('element_clicked', { path, element: 'link', element_name: modal }, DESTINATIONS);
    logSheet('modal_opened');
    openSheet({
      bodyContent: (
        <AddPaymentMethodModal isSheet onCardAdded={onCardAdded} onDismiss={() => logSheet('modal_closed')} />
      ),
      containerProps: { detents: ['85%'], closeOnOverlayClick: true, defaultDetent: 0 },
    });
  };
}
