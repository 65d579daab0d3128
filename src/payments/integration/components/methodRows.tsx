import type { PropsWithChildren, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PaymentMethodType } from '@/api/gateway/enums';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import type { MessageId } from '@/core/locale/messageId';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { Currency } from '@/ui/money/Currency';
import { Box, Center, HStack, Icon, Pressable, Text } from '@/universal-components';
import { PAYMENT_METHOD_OPTION_HEIGHT } from '../../components/method-select/PaymentMethodOption';
import { formatExpirationDate } from '../../model/cards/cardRules';
import { ADD_PREPAID_CARD_ID, GIFT_CARD_ALIAS_ID } from '../model/messageIds';
import { isCreditCardMethod, isGiftCardMethod, isNativeMethod, type PaymentMethod } from '../model/methods';
import {
  CreditBrandIcon,
  cardBrandToNameMapping,
  PrepaidIcon,
  StyledAddCreditCardIcon,
  StyledGenericPaymentMethodIcon,
} from './methodIcons';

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
const StyledMethodTypeInnerWrapper = HStack.withConfig({
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: '2',
});
const Words = Text.withConfig({ variant: 'copyOne', m: '0' });

const colorOf = (isDisabled?: boolean) => (isDisabled ? 'token.text-disabled' : 'token.text-default');

/** The icon is decoration: the words name the method. */
const Row = ({ icon, children }: PropsWithChildren<{ icon: ReactNode }>) => (
  <HStack flex={1} alignItems="center" space="3">
    <Center width="9" {...hiddenAccessibilityPlatformProps}>
      {icon}
    </Center>
    <Box flex={1}>{children}</Box>
  </HStack>
);

export interface MethodRowProps {
  method: PaymentMethod;
  disableMethod?: boolean;
  /** All on one line; otherwise the expiry or the balance stands on a second one. */
  fullWidthDescription?: boolean;
}

/** A card, or a phone's wallet. */
export function CreditOption({ method, disableMethod, fullWidthDescription }: MethodRowProps) {
  const { formatMessage } = useIntl();
  const color = colorOf(disableMethod);
  const card = isCreditCardMethod(method) ? method : undefined;
  const walletName = method.type === PaymentMethodType.APPLE_PAY ? 'applePay' : 'googlePay';
  const description = card
    ? `${formatMessage({ id: 'endsIn' }).toLowerCase()} ${card.last4}`
    : isNativeMethod(method) && formatMessage({ id: walletName });
  const expiryText = card && formatExpirationDate(card, formatMessage);
  const expiry = expiryText && (
    <Words
      color={color}
      textTransform="capitalize"
      testID="payment-method-expirationDate"
      {...(!fullWidthDescription && { fontSize: 'xs' })}
    >
      {expiryText}
    </Words>
  );
  return (
    <Row icon={<CreditBrandIcon brand={card?.brand} type={method.type} />}>
      <StyledMethodTypeInnerWrapper>
        {card && (
          <Words color={color} testID="payment-method-card">
            {cardBrandToNameMapping[card.brand] ?? 'CARD'}
          </Words>
        )}
        <Words color={color} textTransform="capitalize">
          {description}
        </Words>
        {fullWidthDescription && expiry}
      </StyledMethodTypeInnerWrapper>
      {!fullWidthDescription && expiry}
    </Row>
  );
}

export function GiftCardOption({ method, disableMethod, fullWidthDescription }: MethodRowProps) {
  const { formatMessage } = useIntl();
  const color = colorOf(disableMethod);
  const cardAlias = formatMessage({ id: GIFT_CARD_ALIAS_ID });
  const label = formatMessage({ id: 'payWithMyPrepaidCard' }, { cardAlias });
  return (
    <Row icon={<PrepaidIcon />}>
      <Box flexDirection={fullWidthDescription ? 'row' : 'column'} flexWrap="wrap">
        <Words color={color}>{fullWidthDescription ? `${label} - ` : label}</Words>
        <Currency
          amount={isGiftCardMethod(method) ? method.balance : 0}
          textProps={{ m: '0', color, ...(!fullWidthDescription && { fontSize: 'xs' }) }}
        />
      </Box>
    </Row>
  );
}

export const CashOption = ({ isDisabled }: { isDisabled?: boolean }) => (
  <Row icon={<Icon variant="cash" size="7" />}>
    <Words color={colorOf(isDisabled)}>{useIntl().formatMessage({ id: 'payWithCash' })}</Words>
  </Row>
);

export interface AddOptionProps {
  onPress?: () => void;
  selected?: boolean;
}

export function AddPaymentMethodOption({
  Icon: icon,
  messageId = 'addNewPaymentMethod',
  onPress,
  selected = false,
  testID = 'add-new-payment-method',
}: AddOptionProps & { Icon?: ReactNode; messageId?: MessageId; testID?: string }) {
  const { logEvent } = useMParticleContext();
  const name = useIntl().formatMessage({ id: messageId });
  function press() {
    if (!onPress) return;
    if (!selected) logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, { name });
    onPress();
  }
  return (
    <StyledMethodTypeWrapper role="button" onPress={press} testID={testID}>
      <Row icon={icon ?? <StyledGenericPaymentMethodIcon />}>
        <Words>{name}</Words>
      </Row>
    </StyledMethodTypeWrapper>
  );
}

export const AddCreditCardOption = (props: AddOptionProps) => (
  <AddPaymentMethodOption
    {...props}
    Icon={<StyledAddCreditCardIcon />}
    messageId="addNewCard"
    testID="add-new-card"
  />
);

export const AddGiftCardOption = (props: AddOptionProps) => (
  <AddPaymentMethodOption
    {...props}
    Icon={<PrepaidIcon />}
    messageId={ADD_PREPAID_CARD_ID}
    testID="add-gift-card"
  />
);
