/*
 * Lets the guest choose what to pay: one of three known amounts, or a custom one typed in dollars.
 * It keeps no state: the choice and the typed text come from the parent and go back to it through
 * the callbacks, and the parent works out the cents.
 */
import { HStack, Radio, SheetTextInput, Text, VStack } from '@/vq-design-system/src';
import { dollarField, readDollarField } from '../../amount/dollarField';
import { getCopy } from '../../copy/copy';
import { formatBalance } from '../../format/cents';
import { CreditPaymentAmountKind, type PaymentAmounts } from '../model/payment';

/**
 * These are names, not codes, because each one looks up both the code in CreditPaymentAmountKind
 * and the label in the copy. Their order is the order on the screen.
 */
const KINDS = ['StatementBalance', 'CurrentBalance', 'MinAmount', 'CustomAmount'] as const;

interface CreditPaymentAmountProps {
  kind: CreditPaymentAmountKind;
  onKindChange: (kind: CreditPaymentAmountKind) => void;
  amounts: PaymentAmounts;
  /** Dollars, as they are typed. */
  customText: string;
  /**
   * Gets the text after readDollarField has read it, so the parent can store it and pass it back
   * as customText.
   */
  onCustomTextChange: (text: string) => void;
}

export const CreditPaymentAmount = ({
  kind,
  onKindChange,
  amounts,
  customText,
  onCustomTextChange,
}: CreditPaymentAmountProps) => (
  <VStack space="2">
    <Radio.Group accessibilityLabel={getCopy().creditPayment.amount}>
      {KINDS.map((name) => {
        const option = CreditPaymentAmountKind[name];
        // An unknown amount shows a dash and a zero one shows as money, but neither can be chosen.
        // The custom row is exempt, as its amount is 0 until something is typed.
        const cents = amounts[option];
        const isCustom = option === CreditPaymentAmountKind.CustomAmount;
        return (
          <HStack key={option} alignItems="center" space="2">
            <Radio
              flex={1}
              value={option}
              selectedValue={kind}
              onPress={onKindChange}
              isDisabled={!isCustom && !cents}
              _text={{ variant: 'bodyMd' }}
              minHeight={48}
            >
              {getCopy().creditPayment.kinds[name]}
            </Radio>
            {!isCustom && <Text variant="labelMd">{cents === undefined ? '–' : formatBalance(cents)}</Text>}
          </HStack>
        );
      })}
    </Radio.Group>
    {kind === CreditPaymentAmountKind.CustomAmount && (
      <SheetTextInput
        accessibilityLabel={getCopy().creditPayment.amountInDollars}
        keyboardType="decimal-pad"
        autoFocus
        {...dollarField(customText)}
        onChangeText={(text) => onCustomTextChange(readDollarField(text))}
      />
    )}
  </VStack>
);
