/*
 * Drives the "Add Funds" sheet, in which one screen replaces another. A request names a screen and
 * carries its payload; `screenFor` turns it into an element, and `show` opens the sheet with it.
 * The screens get a function through context that calls `show` again with the next request. The
 * caller's callbacks are passed along on each step, so they reach a screen however many came
 * before it.
 */
import { Box, ScrollView } from '@/vq-design-system/src';
import { FundingTitleEnum } from '../api/table/banking/funding';
import { getCopy } from '../copy/copy';
import type { FsRoute } from '../navigation/routes';
import { useSheet } from '../sheets/sheetContext';
import { AmountSelectScreen } from './debit/AmountSelectScreen';
import { ConfirmationScreen } from './debit/ConfirmationScreen';
import { DebitCardScreen } from './debit/DebitCardScreen';
import { PaymentMethodScreen } from './debit/PaymentMethodScreen';
import { FundingMethodList } from './FundingMethodList';
import { fundingHeader, ShowFundingScreenContext } from './fundingSheet';
import { type FundingScreenRequest, FundingScreens } from './model/fundingScreens';

interface Caller {
  onNavigate?: (route: FsRoute) => void;
  onSuccess?: () => void;
}

function screenFor(request: FundingScreenRequest | null | undefined, { onNavigate, onSuccess }: Caller) {
  switch (request?.screen) {
    case FundingScreens.AddFund: {
      const { fundingMethod, showAddCard } = request.payload;
      return <FundingMethodList methods={fundingMethod} showAddCard={showAddCard} onNavigate={onNavigate} />;
    }
    // The saved cards are handed over only when the guest came from their list. Otherwise the
    // spread of false adds nothing, and the form uses its own defaults.
    case FundingScreens.DebitCard: {
      const { addingPaymentMethod, fundingMethod, selectedCardIndex, cardsPayload } = request.payload;
      return (
        <DebitCardScreen
          addingPaymentMethod={addingPaymentMethod}
          fundingMethods={fundingMethod}
          {...(addingPaymentMethod && { selectedCardIndex, cardsPayload })}
        />
      );
    }
    case FundingScreens.AmountSelect: {
      const {
        paymentType = FundingTitleEnum.debit,
        selectedCardParam,
        fundingMethods = [],
      } = request.payload;
      return (
        <AmountSelectScreen
          paymentMethodIndex={paymentType}
          selectedCard={selectedCardParam}
          fundingMethods={fundingMethods}
          onSuccess={onSuccess}
        />
      );
    }
    case FundingScreens.PaymentMethod:
      return <PaymentMethodScreen {...request.payload} />;
    // The payload is spread after `onSuccess`, so a callback in the request takes precedence over
    // the caller's. The card is taken out first because the screen knows it by another name.
    case FundingScreens.Confirmation: {
      const { selectedCardParam, ...payload } = request.payload;
      return (
        <ConfirmationScreen onSuccess={onSuccess} {...payload} selectedCardDetails={selectedCardParam} />
      );
    }
    // Reached for a null or undefined request, which leaves the sheet's body empty.
    default:
      return <Box />;
  }
}

/**
 * Calls itself for the next screen with the same sheet and caller. Nothing of the earlier request
 * is kept, so a payload must hold all that is needed to go back.
 */
function show(
  sheet: Pick<ReturnType<typeof useSheet>, 'openSheet' | 'closeSheet'>,
  request: FundingScreenRequest | null | undefined,
  caller: Caller,
) {
  // The context has to enclose the screen, or its calls would end in the default, which does
  // nothing. Handled taps persist, so a button works on the first press while the keyboard is
  // open.
  const bodyContent = (
    <ShowFundingScreenContext value={(next) => show(sheet, next, caller)}>
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
        {screenFor(request, caller)}
      </ScrollView>
    </ShowFundingScreenContext>
  );
  // The header here is a starting point that closes the sheet; a screen that calls
  // `useFundingHeader` sets its own title and cross. The parent's scroll view is removed because
  // the body brings one.
  sheet.openSheet({
    sheetContent: { bodyContent },
    sheetProps: {
      headerProps: fundingHeader(getCopy().addFunds.titles.AddFunds, sheet.closeSheet),
      bodyProps: { children: null, removeParentScrollView: true },
      footerProps: { _container: { shadow: 'none' } },
    },
  });
}

/** The sheet "Add Funds". `fetchPaymentMethod` tells which screen it begins with. */
export function useFundingScreen({ onNavigate }: Pick<Caller, 'onNavigate'> = {}) {
  const { openSheet, closeSheet } = useSheet();
  // Takes `onSuccess` for each opening, whereas `onNavigate` is fixed for the hook.
  const open = (request: FundingScreenRequest | null | undefined, onSuccess?: () => void) =>
    show({ openSheet, closeSheet }, request, { onNavigate, onSuccess });
  return { open };
}
