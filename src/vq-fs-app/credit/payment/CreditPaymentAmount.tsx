import { HStack, Radio, SheetTextInput, Text, VStack } from '@/vq-design-system/src';
import { DollarSign } from '../../amount/DollarSign';
import { formatBalance } from '../../format/cents';
import { validCurrencyWhileTyping } from '../../format/money';
import { CreditPaymentAmountKind, type PaymentAmounts } from '../model/payment';

const LABELS: [CreditPaymentAmountKind, string][] = [
  [CreditPaymentAmountKind.StatementBalance, 'Rest of statement balance'],
  [CreditPaymentAmountKind.CurrentBalance, 'Current balance'],
  [CreditPaymentAmountKind.MinAmount, 'Minimum amount'],
  [CreditPaymentAmountKind.CustomAmount, 'Custom amount'],
];

interface CreditPaymentAmountProps {
  kind: CreditPaymentAmountKind;
  onKindChange: (kind: CreditPaymentAmountKind) => void;
  amounts: PaymentAmounts;
  /** Dollars, as they are typed. */
  customText: string;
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
    <Radio.Group accessibilityLabel="Amount">
      {LABELS.map(([option, label]) => {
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
              {label}
            </Radio>
            {!isCustom && <Text variant="labelMd">{cents === undefined ? '–' : formatBalance(cents)}</Text>}
          </HStack>
        );
      })}
    </Radio.Group>
    {kind === CreditPaymentAmountKind.CustomAmount && (
      <SheetTextInput
        accessibilityLabel="Amount in dollars"
        leftElement={<DollarSign />}
        placeholder="0.00"
        keyboardType="decimal-pad"
        autoFocus
        value={customText}
        // Some keypads have a comma for the point.
        onChangeText={(text) =>
          onCustomTextChange(validCurrencyWhileTyping(text.replace(/,(?=\d{0,2}$)/, '.')))
        }
      />
    )}
  </VStack>
);
