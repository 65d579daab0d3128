/*
 * Joins the fixed tip options with a text field for a typed tip. Both ways end in updateTipAmount
 * on the order context, while the typed text and its error message are local state that TipOptions
 * resets through the callbacks it gets. The field is there only while "Other" is selected.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { CURRENCY_PREFIX } from '@/core/locale/localeTables';
import { TextInput } from '@/ui/inputs/TextInput';
import { Text, VStack } from '@/universal-components';
import { MAX_TIP_LENGTH, readTypedTip } from '../../model/typedTip';
import { useOrderContext } from '../../orderContext';
import { TipOptions } from './TipOptions';

interface TipSelectorProps {
  subTotalCents: number;
  otherDiscountAmount: number;
  showTipPercentage?: boolean;
  isDisabled?: boolean;
  /** Told whether the typed amount can't be a tip. */
  onInvalidChange?: (isInvalid: boolean) => void;
}

/** Lets the guest choose the driver's tip, which the order context keeps. */
export function TipSelector({ onInvalidChange, ...props }: TipSelectorProps) {
  const { subTotalCents, otherDiscountAmount, isDisabled } = props;
  const { formatMessage } = useIntl();
  const prefix = CURRENCY_PREFIX[useLocale().locale];
  const { tipAmount, tipSelection, setTipSelection, updateTipAmount } = useOrderContext();
  const { isOtherSelected, otherAmount } = tipSelection;
  // This is just a starting value: later changes to otherAmount don't reach the text, which is set
  // by typing or by a pick in TipOptions.
  const [customTip, setCustomTip] = useState(`${prefix}${otherAmount}`);
  const [errorMessage, setErrorMessage] = useState('');
  // A field that is there from the start mustn't bring up the keyboard.
  const [takesFocus] = useState(!isOtherSelected);

  // TipOptions passes the dollars as a string and type() passes them as it read them, hence
  // Number().
  const setFixedTip = (dollars: string | number) =>
    updateTipAmount({
      subTotalCents,
      otherDiscountAmount,
      newTipOption: 'dollar',
      newTipAmount: Number(dollars),
    });

  // An empty message means no error, so clearing it also tells the parent that the amount is no
  // longer invalid.
  function showError(message: string) {
    setErrorMessage(message);
    onInvalidChange?.(message !== '');
  }

  // The prefix is put back after each change, so it returns if the guest deletes it. The amount is
  // stored whether or not there is an error, and the parent learns of the error through
  // onInvalidChange.
  function type(typed: string) {
    const { text, dollars, error } = readTypedTip(typed, subTotalCents);
    setCustomTip(`${prefix}${text}`);
    showError(error ? formatMessage({ id: error }) : '');
    setTipSelection((last) => ({ ...last, isOtherSelected: true, otherAmount: dollars }));
    setFixedTip(dollars);
  }

  // The alert is for a tip above the subtotal, say 500 against 300 cents. It stays away while
  // "Other" has text, since the field shows its own error then.
  return (
    <VStack space="2">
      <TipOptions
        {...props}
        onTipAmountChange={setFixedTip}
        setErrorString={showError}
        setCustomTipString={setCustomTip}
      />
      {tipAmount > subTotalCents && !(isOtherSelected && customTip) && (
        <Text role="alert" testID="showTipSelectBtnError" variant="copyTwo" color="token.text-error">
          {formatMessage({ id: 'tipAmountMaxError' })}
        </Text>
      )}
      {isOtherSelected && (
        <TextInput
          label={formatMessage({ id: 'tipField' })}
          value={customTip}
          onChangeText={type}
          errorMessage={errorMessage}
          autoFocus={takesFocus}
          isDisabled={isDisabled}
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={MAX_TIP_LENGTH}
          testID="customTipInput"
        />
      )}
    </VStack>
  );
}
