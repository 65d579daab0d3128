/*
 * Joins the lookup of predictions to the dropdown that draws them. The parent owns the text: each
 * edit goes up through `onInputValueChange` and has to come back as `value`, which fills the input
 * and feeds the lookup. A selection goes up through `onAddressSelected` alone, so the parent must
 * also put the chosen address into `value`.
 */
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useDebouncedEffect } from '@/ui/lazy/useDebouncedEffect';
import {
  AutocompleteOptionsDropdown,
  type AutocompleteOptionsDropdownProps,
} from './AutocompleteOptionsDropdown';
import { FAILED, NOT_ANSWERED, useLocationPredictions } from './useLocationPredictions';

const MOST_PREDICTIONS = 5;
const SETTLED_AFTER_MS = 500;

interface AutocompleteAddressInputProps
  extends Pick<AutocompleteOptionsDropdownProps, 'ref' | 'label' | 'onBlur' | 'testID'> {
  value?: string;
  /** Called at every change, and once more when typing has paused. */
  onInputValueChange: (text: string) => void;
  /** Both are empty when the guest clears the field. */
  onAddressSelected?: (address: string, placeId: string) => void;
  addressesOnly?: boolean;
  /** An error, shown under the input. */
  message?: string;
  setMessage?: (message: string) => void;
}

/** A field for an address or a place, with the map service's predictions. */
export function AutocompleteAddressInput({
  value = '',
  onInputValueChange,
  onAddressSelected,
  addressesOnly = false,
  message,
  setMessage,
  ...props
}: AutocompleteAddressInputProps) {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const predictions = useLocationPredictions(value, { addressesOnly });
  // `FAILED` and `NOT_ANSWERED` are empty lists known by identity. Compare `predictions` itself,
  // as the `slice` below makes a new array that equals neither.
  const emptyText = predictions === FAILED ? 'deliveryAddressNotFound' : 'noLocationsMatchYourSearch';
  // The wait starts anew when `value` changes: "Kin" followed by "King" 200 ms later gives one
  // call, with "King".
  useDebouncedEffect(() => onInputValueChange(value), SETTLED_AFTER_MS, [value]);

  return (
    <AutocompleteOptionsDropdown
      {...props}
      value={value}
      errorMessage={message}
      predictions={predictions.slice(0, MOST_PREDICTIONS)}
      noPredictionsFoundText={predictions === NOT_ANSWERED ? undefined : formatMessage({ id: emptyText })}
      clearTextIconTitle={formatMessage({ id: 'clearText' })}
      onInputChange={(text) => {
        // An edit also empties the message, which belonged to the text before it.
        onInputValueChange(text ?? '');
        setMessage?.('');
      }}
      onSelection={({ address, placeId }) => {
        onAddressSelected?.(address, placeId);
        logEvent(CustomEventNames.MANUAL_LOCATION_SEARCH, EventTypes.Search);
      }}
    />
  );
}
