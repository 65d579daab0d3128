/*
 * Lays out the form for a new delivery address. The values live in useDeliveryAddressForm, and
 * each input writes its own fields back through update. Choosing a suggestion moves the focus to
 * the unit input, and the keyboard's next key moves it on to the phone number. The submit button
 * stays disabled until the form has addressComponents, and pressing it calls the hook's
 * submitAddress. When the form sets isRegionAsked, a modal offers another region, and dismissing
 * it clears that flag.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { useAuthContext } from '@/identity/authContext';
import { TextInput } from '@/ui/inputs/TextInput';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import Picture from '@/ui/picture/Picture';
import { Box, Checkbox } from '@/universal-components';
import type { DeliveryAddressChoice } from '../deliveryAddress';
import { useDeliveryAddressForm } from '../useDeliveryAddressForm';
import { DeliveryAddressFormFooter } from './DeliveryAddressFormFooter';
import { DeliveryAddressFormInput } from './DeliveryAddressFormInput';
import { Page, Title } from './deliveryParts';
import { OtherRegionModal } from './OtherRegionModal';

/**
 * In characters. The input takes no more than this, so submitting needs no length check of its own
 * for it.
 */
const LONGEST_UNIT = 20;
const LONGEST_INSTRUCTIONS = 200;

export function DeliveryAddressFormHeader() {
  return <Title testID="modal-heading">{useIntl().formatMessage({ id: 'enterYourDeliveryAddress' })}</Title>;
}

/** As high as the picture. */
const LOGO_ROOM = 96;

/** Shown only where it doesn't push the button out of sight. */
function DeliveryLogo() {
  const { formatMessage } = useIntl();
  // Comes from the content and may be missing, in which case the box below stays empty.
  const logo = useFeatureDisclaimers().featureDisclaimers?.deliveryLogo?.locale;
  // Zero until the first layout, so the picture is never in the first render. A measured height of
  // 95 keeps it out, and 96 lets it in.
  const [room, setRoom] = useState(0);
  // Rendered even without a picture, because its onLayout supplies the height. With flex 1 it
  // takes the space that the fields and the footer leave over.
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {logo && room >= LOGO_ROOM && (
        <Picture image={logo} alt={formatMessage({ id: 'deliveryLogoAlt' })} width="24" objectFitContain />
      )}
    </Box>
  );
}

interface DeliveryAddressFormProps {
  /**
   * Goes to the form hook, while the other props are passed on to the footer.
   */
  setAddress: (choice: DeliveryAddressChoice) => void;
  /**
   * The footer calls it with false to return to the saved addresses.
   */
  setCreateAddressView: (isCreating: boolean) => void;
  /**
   * Whether there are saved addresses to go back to.
   */
  showDeliveryAddresses: boolean;
  isLoading: boolean;
}

/** The form for a new address. */
export function DeliveryAddressForm({ setAddress, ...footerProps }: DeliveryAddressFormProps) {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const { form, update, submitAddress } = useDeliveryAddressForm(setAddress);
  // Shared with the address input, which focuses the unit once a suggestion with a place id is
  // chosen.
  const unitRef = useRef<TextInputInstance>(null);
  const phoneRef = useRef<TextInputInstance>(null);

  // An edited text no longer names the place that was chosen.
  const type = (text: string) => {
    // Text equal to the stored text is ignored, so an input that reports an unchanged value
    // doesn't wipe the chosen place. With "12 Main St" stored, typing "12 Main S" empties placeId
    // and addressComponents, which disables the submit button until the address is resolved again.
    if (text !== form.addressString) update({ addressString: text, placeId: '', addressComponents: null });
  };

  // Some inputs reset more than their own value. Typing a phone number clears phoneMessage, so
  // that the old error doesn't stay beside the new text, and setAddressComponents empties placeId,
  // so that no place id outlives the components it belonged to. The checkbox for saving appears
  // only to guests who are signed in.
  return (
    <KeyboardAwareScrollView>
      <Page>
        <DeliveryAddressFormHeader />
        <DeliveryAddressFormInput
          addressString={form.addressString}
          validation={form.validation}
          message={form.message}
          setAddressString={(addressString) => update({ addressString })}
          setPlaceId={(placeId) => update({ placeId })}
          setCoordinates={(coordinates) => update({ coordinates })}
          setAddressComponents={(addressComponents) => update({ addressComponents, placeId: '' })}
          setValidation={(validation) => update({ validation })}
          setMessage={(message) => update({ message })}
          setValue={type}
          unitRef={unitRef}
        />
        <TextInput
          ref={unitRef}
          label={formatMessage({ id: 'deliveryUnitLabel' })}
          value={form.unit}
          onChangeText={(unit) => update({ unit })}
          maxLength={LONGEST_UNIT}
          returnKeyType="next"
          onSubmitEditing={() => phoneRef.current?.focus()}
          testID="delivery-unit-input"
        />
        <TextInput
          ref={phoneRef}
          required
          label={formatMessage({ id: 'phoneNumber' })}
          hintMessage={formatMessage({ id: 'deliveryPhoneHint' })}
          errorMessage={form.phoneMessage}
          value={form.phoneNumber}
          onChangeText={(phoneNumber) => update({ phoneNumber, phoneMessage: '' })}
          autoComplete="tel"
          keyboardType="phone-pad"
          testID="delivery-phone-input"
        />
        <TextInput
          label={formatMessage({ id: 'deliveryDetailsInstructions' })}
          placeholder={formatMessage({ id: 'deliveryInstructionsExample' })}
          value={form.instructions}
          onChangeText={(instructions) => update({ instructions })}
          maxLength={LONGEST_INSTRUCTIONS}
          testID="delivery-instructions-input"
        />
        {isAuthenticated && (
          <Checkbox
            value="shouldSave"
            isChecked={form.shouldSave}
            onChange={(shouldSave) => update({ shouldSave })}
          >
            {formatMessage({ id: 'deliverySaveAddress' })}
          </Checkbox>
        )}
        <DeliveryLogo />
        <DeliveryAddressFormFooter
          {...footerProps}
          submitAddress={submitAddress}
          isDisabled={!form.addressComponents}
        />
      </Page>
      {form.isRegionAsked && (
        <OtherRegionModal
          country={form.addressComponents?.country}
          onDismiss={() => update({ isRegionAsked: false })}
        />
      )}
    </KeyboardAwareScrollView>
  );
}
