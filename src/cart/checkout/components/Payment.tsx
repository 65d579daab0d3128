/*
 * Lays out the payment page and joins the hooks behind it. The amounts, the typed card and the
 * tip's validity meet in usePlaceOrderClick, which also receives commitOrder, so a press goes
 * through that hook before an order is sent. Saving a card and committing count as one busy state
 * that freezes the page. What stands in the total's place depends on whether there is a price, one
 * is being fetched, or neither.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Page } from '@/payments/components/layout';
import { WarningMessage } from '@/payments/components/method-select/notices';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { Box } from '@/universal-components';
import { useCartContext } from '../../cartContext';
import { CheckoutErrorsModal } from '../../components/errors/CheckoutErrorsModal';
import type { ServerOrder } from '../../model/order/serverOrder';
import { useAmountsDue } from '../hooks/useAmountsDue';
import { useCommitOrder } from '../hooks/useCommitOrder';
import { usePlaceOrderClick } from '../hooks/usePlaceOrderClick';
import { useTypedCard } from '../hooks/useTypedCard';
import { NoPrice } from './NoPrice';
import { PaymentChoice } from './PaymentChoice';
import { PlaceOrderButton } from './PlaceOrderButton';
import { PrepaidMethodReload } from './PrepaidMethodReload';
import { Totals } from './Totals';

export interface PaymentProps {
  serverOrder: Partial<ServerOrder>;
  pricedAndAvailable: boolean;
}

/** The payment page: how to pay, how much, and the button that places the order. */
export function Payment({ serverOrder, pricedAndAvailable }: PaymentProps) {
  const { formatMessage } = useIntl();
  const { serviceMode, isPricing } = useCartContext();
  const amounts = useAmountsDue(serverOrder);
  const typedCard = useTypedCard();
  // Kept here because the tip field lies deep inside Totals, while the click handler that must
  // know about it belongs to the page.
  const [isTipInvalid, setIsTipInvalid] = useState(false);
  // Two hooks each bring an error dialog, so this one is renamed. Both are rendered at the foot of
  // the page.
  const { commitOrder, isCommiting, ErrorDialog: CommitErrorDialog } = useCommitOrder();
  const { onPlaceOrderClick, isSavingCard, checkoutErrors, closeCheckoutErrors, ErrorDialog } =
    usePlaceOrderClick({ amounts, typedCard, pricedAndAvailable, isTipInvalid, commitOrder });

  // Covers both phases of a press, saving the card and committing, so the guest can't edit the
  // form or press again between them.
  const isBusy = isCommiting || isSavingCard;
  // The amounts stay in sight while the order is priced again with its tip.
  const hasPrice = pricedAndAvailable || isCommiting;
  // Without a price the amount counts as 0: if 1500 was due and pricing then fails, the reload
  // section disappears and the button drops the sum instead of showing an outdated one.
  const reloadAmount = hasPrice ? amounts.reloadAmount : 0;
  // During pricing Totals is rendered without an order instead of being replaced, so a tip being
  // typed there isn't lost. The button is disabled while busy or pricing but not for a missing
  // price: that press reaches the click handler, which knows pricedAndAvailable. The encryption
  // view sits outside the scrolled page, so it stays mounted whether or not the card form is
  // shown.
  return (
    <Box flex={1} testID="order-payment">
      <KeyboardAwareScrollView>
        <Page pointerEvents={isBusy ? 'none' : 'auto'}>
          <PaymentChoice typedCard={typedCard} />
          {hasPrice && amounts.exceedsKelmCard && (
            <WarningMessage message={formatMessage({ id: 'orderExceedsKelmCard' })} />
          )}
          {reloadAmount > 0 && <PrepaidMethodReload reloadAmount={reloadAmount} />}
          {hasPrice || isPricing ? (
            <Totals
              serverOrder={hasPrice ? serverOrder : undefined}
              serviceMode={serviceMode}
              isDisabled={isBusy}
              onInvalidTipChange={setIsTipInvalid}
            />
          ) : (
            <NoPrice />
          )}
        </Page>
      </KeyboardAwareScrollView>
      <Page flexGrow={0}>
        <PlaceOrderButton
          confirmation
          reloadAmount={reloadAmount}
          disabled={isBusy || isPricing}
          isLoading={isBusy}
          onPress={onPlaceOrderClick}
        />
      </Page>
      {typedCard.encryptionView}
      {checkoutErrors.length > 0 && (
        <CheckoutErrorsModal checkoutErrors={checkoutErrors} closeModal={closeCheckoutErrors} />
      )}
      <ErrorDialog />
      <CommitErrorDialog />
    </Box>
  );
}
