/*
 * Collects what a delivery needs beyond the address: a phone number, instructions, and whether to
 * save the address, with the progress towards free delivery below. The values live in the order
 * context, and each field decides when its text is written there. Instructions wait for a pause in
 * typing, while a phone number is written only after its asynchronous check has passed. The
 * outcome of that check also goes to the parent through `onValidity`, even while the field hides
 * its error message.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
  type PhoneNumberCheck,
  sanitizePhoneNumber,
  writePhoneNumber,
} from '@/core/forms/phoneNumber';
import { ISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { useToggleState } from '@/core/utils/useToggleState';
import { useAuthContext } from '@/identity/authContext';
import { TextInput } from '@/ui/inputs/TextInput';
import { Box, Checkbox, FormControl, Icon, Pressable, Text, TextArea, VStack } from '@/universal-components';
import { deliveryAddressIsSaved } from '../../model/delivery/addresses';
import { useOrderContext } from '../../orderContext';
import { FreeDeliveryProgressContainer } from './FreeDeliveryProgress';

/**
 * With keys pressed 300 ms apart, no commit happens between them; one follows 700 ms after the
 * last key.
 */
const TYPING_PAUSE_MS = 700;
const MAX_INSTRUCTIONS_LENGTH = 200;

export function PhoneAddressInformationToggle() {
  const { formatMessage } = useIntl();
  const [isOpen, toggle] = useToggleState();
  return (
    <Box>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        flexDirection="row"
        minHeight={44}
        onPress={toggle}
        role="button"
      >
        <Text bold flexShrink={1} fontSize="sm" variant="copyOne">
          {formatMessage({ id: 'whyDoYouNeedMyPhoneNumber' })}
        </Text>
        <Icon color="token.icon-default" size={24} variant={isOpen ? 'collapse' : 'select'} />
      </Pressable>
      {isOpen && (
        <Text mb="2" testID="phoneNumberDisclaimer" variant="copyTwo">
          {formatMessage({ id: 'deliveryPhoneDisclosure' })}
        </Text>
      )}
    </Box>
  );
}

export function SaveAddressSelection() {
  const { formatMessage } = useIntl();
  const { user } = useAuthContext();
  const { deliveryAddress, orderPhoneNumber, updateShouldSaveDeliveryAddress } = useOrderContext();
  const shouldSave = Boolean(deliveryAddress.shouldSave);
  // The order's phone number is put in before comparing, so the match is made on the address
  // together with the number now in use.
  const isSaved = deliveryAddressIsSaved(user?.details.deliveryAddresses, {
    ...deliveryAddress,
    phoneNumber: orderPhoneNumber,
  });

  // An address found among the user's saved ones gets its box ticked without a press. The box is
  // disabled for as long as that holds, so the guest can't untick it and set this effect against
  // them. The check on `shouldSave` stops the update from repeating.
  useEffect(() => {
    if (isSaved && !shouldSave) updateShouldSaveDeliveryAddress(true);
  }, [isSaved, shouldSave, updateShouldSaveDeliveryAddress]);

  const handleSaveAddressClick = () => updateShouldSaveDeliveryAddress(!shouldSave);
  return (
    <Checkbox
      isChecked={shouldSave}
      isDisabled={isSaved}
      name="checkbox-save-address-selection"
      onChange={handleSaveAddressClick}
      testID="save-address-selection"
      value="checkbox-save-address-selection"
    >
      {formatMessage(
        { id: 'saveAddressLabel' },
        { disclaimer: formatMessage({ id: 'saveAddressDisclaimer' }) },
      )}
    </Checkbox>
  );
}

/**
 * Calls `commit` when typing pauses, because each change asks for a new delivery quote. It also does so after the
 * page has closed.
 */
function useTypedText(initial: string, commit: (text: string) => void) {
  const [text, setText] = useState(initial);
  // A ref keeps the pending timer across renders without causing one, so the next key press can
  // cancel it.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    // The text is passed in from this key press, not read from state, so the commit gets exactly
    // what was typed last. `commit` is likewise the one from the render in which the key was
    // pressed.
    timer.current = setTimeout(() => commit(typed), TYPING_PAUSE_MS);
  };
  return [text, type] as const;
}

function PhoneField({ onValidity }: { onValidity: (isValid: boolean) => void }) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { user } = useAuthContext();
  const { orderPhoneNumber, setOrderPhoneNumber } = useOrderContext();
  const simpleValidation = useFlag(LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION);
  // Undefined until the guest edits the field. Until then the field follows the known number,
  // including one that arrives later. An emptied field holds '', which `??` keeps, so the known
  // number doesn't jump back in while the guest is clearing it.
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState<string>();
  const [isTyping, setIsTyping] = useState(false);
  // The number on the order goes before the one in the profile. Empty strings are passed over too,
  // which is why this uses `||`.
  const known = orderPhoneNumber || user?.details.phoneNumber || '';
  // The simple check takes digits only.
  const phoneNumber = typed ?? (simpleValidation ? known : writePhoneNumber(known));

  // An effect event sees the latest `typed`, `onValidity` and `formatMessage` without being a
  // dependency of the effect below. A parent that passes a new function on each render therefore
  // doesn't start the check again.
  const settle = useEffectEvent((check: PhoneNumberCheck, cleaned: string) => {
    setError(check.valid ? undefined : getPhoneNumberErrorMessage(check.error, formatMessage));
    onValidity(check.valid);
    // A number that was only filled in from the order or the profile is checked but not written
    // back. An invalid one isn't written either, so the order keeps its last valid number while
    // `onValidity` reports false.
    if (check.valid && typed !== undefined) setOrderPhoneNumber(cleaned);
  });
  useEffect(() => {
    // Checks may finish out of order. Each run has its own flag, which the cleanup lowers when the
    // number or region changes or the field unmounts, so a slow answer about "555" can't overwrite
    // the one about "5551234".
    let isLatest = true;
    Promise.all([
      isPhoneNumberValid({ phoneNumber, country: region, simpleValidation }),
      sanitizePhoneNumber(phoneNumber, ISOs[region]),
    ]).then(([check, cleaned]) => isLatest && settle(check, cleaned));
    return () => {
      isLatest = false;
    };
  }, [phoneNumber, region, simpleValidation]);

  return (
    <TextInput
      autoComplete="tel"
      errorMessage={isTyping ? undefined : error}
      keyboardType="phone-pad"
      label={formatMessage({ id: 'phoneNumber' })}
      onBlur={() => setIsTyping(false)}
      onChangeText={setTyped}
      onFocus={() => setIsTyping(true)}
      required
      testID="delivery-phone-number"
      value={phoneNumber}
    />
  );
}

/** What the courier needs besides the address. */
export function DeliveryDetailsForm({ onValidity }: { onValidity: (isValid: boolean) => void }) {
  const { formatMessage } = useIntl();
  const { deliveryInstructions, setDeliveryInstructions } = useOrderContext();
  // Only the committed copy is trimmed. The field keeps the raw text, since trimming that would
  // swallow the space between two words as it is typed.
  const [instructions, typeInstructions] = useTypedText(deliveryInstructions, (text) =>
    setDeliveryInstructions(text.trim()),
  );
  const label = formatMessage({ id: 'cartDeliveryInstructions' });
  return (
    <VStack mt="2" space="2">
      <Box>
        <PhoneField onValidity={onValidity} />
        <PhoneAddressInformationToggle />
      </Box>
      <FormControl m="0">
        <FormControl.Label>{label}</FormControl.Label>
        <TextArea
          accessibilityLabel={label}
          height="16"
          maxLength={MAX_INSTRUCTIONS_LENGTH}
          onChangeText={typeInstructions}
          placeholder={formatMessage({ id: 'cartDeliveryInstructionsExample' })}
          testID="delivery-instructions"
          value={instructions}
        />
      </FormControl>
      <SaveAddressSelection />
      <FreeDeliveryProgressContainer />
    </VStack>
  );
}
