/*
 * Supplies the contents of the payment method rows: cards and wallets, gift cards, cash, and the
 * entries that add a method. Each puts an icon beside words through the shared Row. Rows for
 * existing methods only display, and rely on a pressable around them. The add entries are
 * pressable themselves and log the press before they pass it on.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PaymentMethodType } from '@/api/gateway/enums';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import type { MessageId } from '@/core/locale/messageId';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { Box, Center, HStack, Icon, Pressable } from '@/universal-components';
import { BalanceWords, CardWords, MethodName } from '../../components/method-select/methodWords';
import { PAYMENT_METHOD_OPTION_HEIGHT } from '../../components/method-select/PaymentMethodOption';
import { ADD_PREPAID_CARD_ID, GIFT_CARD_ALIAS_ID } from '../model/messageIds';
import { isCreditCardMethod, isGiftCardMethod, isNativeMethod, type PaymentMethod } from '../model/methods';
import {
  CreditBrandIcon,
  cardBrandToNameMapping,
  PrepaidIcon,
  StyledAddCreditCardIcon,
  StyledGenericPaymentMethodIcon,
} from './methodIcons';

/**
 * Shared by the add entries here and by the radio rows, which gives both the same least height and
 * the same pressed colour.
 */
export const StyledMethodTypeWrapper = Pressable.withConfig({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '3',
  minHeight: PAYMENT_METHOD_OPTION_HEIGHT,
  px: '4',
  py: '2',
  _pressed: { bg: 'token.background-button-secondary-hover' },
});
/** The icon is decoration: the words name the method. */
const Row = ({ icon, children }: PropsWithChildren<{ icon: ReactNode }>) => (
  <HStack flex={1} alignItems="center" space="3">
    <Center width="9" {...hiddenAccessibilityPlatformProps}>
      {icon}
    </Center>
    <Box flex={1}>{children}</Box>
  </HStack>
);

/**
 * Rows get the whole method and narrow it themselves, so one props type fits cards, wallets and
 * gift cards.
 */
export interface MethodRowProps {
  method: PaymentMethod;
  disableMethod?: boolean;
  /** All on one line; otherwise the expiry or the balance stands on a second one. */
  fullWidthDescription?: boolean;
}

/** A card, or a phone's wallet. */
export function CreditOption({ method, disableMethod: isDisabled, fullWidthDescription }: MethodRowProps) {
  // Undefined for a wallet, which has no brand, digits or expiry to show.
  const card = isCreditCardMethod(method) ? method : undefined;
  // Worked out for cards too, but only drawn for a native method. There, anything other than Apple
  // Pay is named Google Pay.
  const walletName = method.type === PaymentMethodType.APPLE_PAY ? 'applePay' : 'googlePay';
  return (
    <Row icon={<CreditBrandIcon brand={card?.brand} type={method.type} />}>
      {card && (
        <CardWords
          brand={cardBrandToNameMapping[card.brand]}
          lastDigits={card.last4}
          expiry={card}
          {...{ isDisabled, fullWidthDescription }}
        />
      )}
      {isNativeMethod(method) && <MethodName id={walletName} isDisabled={isDisabled} />}
    </Row>
  );
}

/**
 * The type check is there for the compiler as well: a method that isn't a gift card has no balance
 * to read, and would show 0.
 */
export const GiftCardOption = ({
  method,
  disableMethod: isDisabled,
  fullWidthDescription,
}: MethodRowProps) => (
  <Row icon={<PrepaidIcon />}>
    <BalanceWords
      alias={GIFT_CARD_ALIAS_ID}
      balance={isGiftCardMethod(method) ? method.balance : 0}
      {...{ isDisabled, fullWidthDescription }}
    />
  </Row>
);

/**
 * Takes no method, because its words are the same for each guest.
 */
export const CashOption = ({ isDisabled }: { isDisabled?: boolean }) => (
  <Row icon={<Icon variant="cash" size="7" />}>
    <MethodName id="payWithCash" isDisabled={isDisabled} />
  </Row>
);

export interface AddOptionProps {
  onPress?: () => void;
  selected?: boolean;
}

/**
 * The common base of the add entries. Without props of its own it is the generic entry; the two
 * below swap the icon, the words and the test id.
 */
export function AddPaymentMethodOption({
  Icon: icon,
  messageId = 'addNewPaymentMethod',
  onPress,
  selected = false,
  testID = 'add-new-payment-method',
}: AddOptionProps & { Icon?: ReactNode; messageId?: MessageId; testID?: string }) {
  const { logEvent } = useMParticleContext();
  // The translated label, which is also what analytics receives, so the logged name follows the
  // guest's language.
  const name = useIntl().formatMessage({ id: messageId });
  function press() {
    // Without a handler the press is neither logged nor passed on.
    if (!onPress) return;
    // An entry that is already selected isn't logged again, though its handler still runs.
    if (!selected) logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, { name });
    onPress();
  }
  return (
    <StyledMethodTypeWrapper role="button" onPress={press} testID={testID}>
      <Row icon={icon ?? <StyledGenericPaymentMethodIcon />}>
        <MethodName id={messageId} />
      </Row>
    </StyledMethodTypeWrapper>
  );
}

/**
 * The caller's props are spread first, so the icon, words and test id set here can't be
 * overridden.
 */
export const AddCreditCardOption = (props: AddOptionProps) => (
  <AddPaymentMethodOption
    {...props}
    Icon={<StyledAddCreditCardIcon />}
    messageId="addNewCard"
    testID="add-new-card"
  />
);

/**
 * Shares its icon with GiftCardOption, so adding a gift card and paying with one look alike.
 */
export const AddGiftCardOption = (props: AddOptionProps) => (
  <AddPaymentMethodOption
    {...props}
    Icon={<PrepaidIcon />}
    messageId={ADD_PREPAID_CARD_ID}
    testID="add-gift-card"
  />
);
