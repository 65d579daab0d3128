/*
 * Gives a screen one function that fills the app's sheet with an offer's body and footer, sets
 * whether the sheet is open, and logs. The footer receives `setSheetOpen` itself, so it can close
 * the sheet without coming back through this hook.
 */
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import type { ActivateOffer } from '../../offers-module/useHandleActivateOffer';
import { OfferSheetBody } from './OfferSheetBody';
import { OFFER_SHEET, OfferSheetFooter } from './OfferSheetFooter';

/** The sheet shows the offer as it was when the sheet opened. */
export function useOfferSheet({ handleActivateOffer }: { handleActivateOffer: ActivateOffer }) {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  const { setSheetOpen } = useUIContext();
  const { fillSheet } = useAppSheet();
  // The footer calls this without arguments, so the names for tracking are bound here.
  const activate = () =>
    handleActivateOffer({ modal: 'offer_details', element_name: 'offer_details_activate' });

  function setOfferSheetOpen(
    open: boolean,
    entry?: OfferModuleEntry,
    isActivated = false,
    isCompleted = false,
  ) {
    // Without an entry the content is left as it was, and just the open state changes.
    if (entry) {
      // `isActivated` is part of the key because the footer reads that prop on mounting only. The
      // same token opened again after activation changes from `…-false` to `…-true`, which gives a
      // footer with the right buttons.
      const { name, description, terms, howToRedeem } = entry.ui;
      // A new key, so that components don't keep the state of the offer that was shown before.
      const key = `${entry.data.tokenId}-${isActivated}`;
      fillSheet({
        bodyContent: (
          <OfferSheetBody
            key={key}
            howToUse={howToRedeem}
            {...{ name, description, terms, isActivated, isCompleted }}
          />
        ),
        footerContent: (
          <OfferSheetFooter key={key} handleActivateOffer={activate} {...{ isActivated, setSheetOpen }} />
        ),
        headerProps: { closeOnX: true, title: formatMessage({ id: 'offerDetails' }) },
        bodyProps: { hasHeader: true },
        containerProps: { detents: ['77%'], defaultDetent: 0 },
        footerProps: { _container: { shadow: '1' } },
      });
    }
    setSheetOpen(open);

    const path = routeName();
    // Stays undefined without an entry. Spreading undefined adds nothing, so the event then has no
    // offer fields.
    const offer = entry && { offer_name: entry.ui.name, offer_description: entry.ui.description };
    logger.event('modal_opened', { ...OFFER_SHEET, path, ...offer }, ['analytics']);
    logger.event('modal_opened', { path, modal: 'offer_details', modal_type: 'bottom sheet' });
  }
  return { setOfferSheetOpen };
}
