/*
 * Asks a curbside guest to describe their vehicle, in a required text field with an error below
 * it. It holds no state: each key press hands the parent the new text together with the verdict on
 * it, and both come back as props.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { TextInput } from '@/ui/inputs/TextInput';
import Styles from '@/ui/legacy-styles/styles';
import { Text, VStack } from '@/universal-components';
import { isVehicleDescriptionValid } from '../../model/checkoutErrors';

export interface Vehicle {
  value: string;
  /**
   * Set along with `value` in one object, so the verdict belongs to the text shown. The parent can
   * also set it without any typing.
   */
  hasError: boolean;
}

interface VehicleDescriptionProps extends Vehicle {
  onChange: (vehicle: Vehicle) => void;
  ref?: ComponentProps<typeof TextInput>['ref'];
}

export function VehicleDescription({ onChange, value, hasError, ref }: VehicleDescriptionProps) {
  const { formatMessage } = useIntl();
  // May be undefined. The text is then checked without a set maximum, and the error leaves out the
  // length; otherwise it names the range from 1 to `max`.
  const max = useFlag(LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH);
  const legend = formatMessage({ id: 'describeYourVehicle' });
  const error = formatMessage(
    { id: max === undefined ? 'curbsideOrderError' : 'descriptionLengthError' },
    { min: 1, max },
  );
  return (
    <VStack space="1">
      <Text bold variant="copyOne">
        {legend}
        <Text color={Styles.color.error}>*</Text>
      </Text>
      <Text fontSize="sm" mb="1" variant="copyOne">
        {formatMessage({ id: 'curbsideVehicleDescription' })}
      </Text>
      <TextInput
        accessibilityLabel={legend}
        errorMessage={hasError ? error : undefined}
        nativeID="vehicleDescription"
        onChangeText={(text) => onChange({ value: text, hasError: !isVehicleDescriptionValid(text, max) })}
        placeholder={formatMessage({ id: 'curbsideVehicleDescriptionPlaceholder' })}
        ref={ref}
        returnKeyType="done"
        testID="vehicle-description"
        value={value}
      />
    </VStack>
  );
}
