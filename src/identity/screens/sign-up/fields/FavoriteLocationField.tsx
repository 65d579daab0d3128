/*
 * Shows the chosen store's address in something that looks like an input but is a button, and
 * opens a store search when pressed. A choice goes two ways: the whole store into the form through
 * `setFieldValue`, and its address into local state for display. The search closes through its own
 * `onClose`, not through the choice made here.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { type ChosenStore, FavoriteStoreSearch } from '@/store-locator/favorite-store/FavoriteStoreSearch';
import { FormikFormControl, Icon, Pressable } from '@/universal-components';
import type { SignUpFormValues } from '../../../model/signUpForm';
import { FavoriteInputText, FieldContainer, StyledFavoriteStoreInput } from './signUpParts';

interface FavoriteLocationFieldProps {
  setFieldValue: (field: 'favoriteLocation', store: ChosenStore) => unknown;
  isInvalid?: boolean;
  disabled?: boolean;
}

export function FavoriteLocationField({ setFieldValue, isInvalid, disabled }: FavoriteLocationFieldProps) {
  const { formatMessage } = useIntl();
  const { favoriteLocation } = useFormikContext<SignUpFormValues>().values;
  // An empty address becomes undefined, because the `??` below would let an empty string through
  // and show no placeholder. The form's value is read only on the first render, so later changes
  // to the text come from `choose`.
  const [address, setAddress] = useState(favoriteLocation?.storeAddress || undefined);
  const [isSearchOpen, setIsSearchOpen] = useState(false);

  const choose = (store: ChosenStore) => {
    setFieldValue('favoriteLocation', store);
    setAddress(store.storeAddress);
  };
  return (
    <FieldContainer>
      <FormikFormControl
        name="favoriteLocation"
        label={formatMessage({ id: 'favoriteLocationLabel' })}
        isRequired
      >
        <Pressable
          disabled={disabled}
          accessibilityRole="button"
          onPressIn={(event) => {
            event.preventDefault();
            // A touch can run both this and `onPress`, and setting true twice changes nothing.
            setIsSearchOpen(true);
          }}
          // Screen readers trigger `onPress` without any touch event.
          onPress={() => setIsSearchOpen(true)}
          testID="signup-favorite-location-input"
        >
          <StyledFavoriteStoreInput hasError={isInvalid} disabled={disabled}>
            <FavoriteInputText disabled={disabled}>
              {address ?? formatMessage({ id: 'favoriteLocationPlaceholder' })}
            </FavoriteInputText>
            <Icon variant="forward" size="18px" />
          </StyledFavoriteStoreInput>
        </Pressable>
      </FormikFormControl>
      <FavoriteStoreSearch
        isOpen={isSearchOpen}
        onClose={() => setIsSearchOpen(false)}
        onStoreSelect={choose}
      />
    </FieldContainer>
  );
}
