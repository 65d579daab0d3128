/*
 * A field for an amount in dollars, with a heading above it. It keeps no state: value and handlers
 * come from the caller.
 */
import { useIntl } from 'react-intl';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { Text } from '../../primitives/text/Text';

export function CustomAmountField(
  props: Pick<TextInputProps, 'value' | 'testID' | 'onFocus' | 'onChangeText'>,
) {
  // The heading is hidden from screen readers, as the input carries a label of its own.
  const { formatMessage } = useIntl();
  // While loading, the field is disabled and its placeholder is empty.
  const isLoading = useIsSkeletonLoading();
  return (
    <>
      <Text variant="headingS" mt="3" mb="2" disableSkeleton aria-hidden>
        {formatMessage({ id: 'customAmountTitle' })}
      </Text>
      <TextInput
        accessibilityLabel={formatMessage({ id: 'customAmountLabel' })}
        keyboardType="numeric"
        leftElement={<Text disableSkeleton>$</Text>}
        placeholder={isLoading ? '' : '0.00'}
        isDisabled={isLoading}
        {...props}
      />
    </>
  );
}
