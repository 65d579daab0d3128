/*
 * Lets a guest type in a debit card and saves it. The fields are checked against the clock on each
 * render, but faults show only after the first press on the save button. A card without faults is
 * saved in two steps: the API answers with a client secret, then the card service confirms it
 * together with the card data, which the request to the API doesn't carry. After success the sheet
 * moves on to the amount with the new card's id; after a failure the banner gives the reason and
 * the typed fields stay.
 */
import { type ComponentProps, useState } from 'react';
import { Platform } from 'react-native';
import { useNow } from '@/core/time/clock';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { CardRefusal, confirmSetupIntent } from '@/platform/services/cardPayments';
import { expiryMask } from '@/ui/inputs/expiryMask';
import { useMaskedInput } from '@/ui/inputs/useMaskedInput';
import { HStack, SheetTextInput, Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { postSetupIntentRequest } from '../../api/banking/funding';
import type { FundingMethod, SavedDebitCard } from '../../api/table/banking/funding';
import { getCopy } from '../../copy/copy';
import { useFooterButton } from '../../sheets/useFooterButton';
import { WarningBanner } from '../components/WarningBanner';
import { useFundingHeader, useShowFundingScreen } from '../fundingSheet';
import { type CardFields, findFaultyFields, toEnteredCard } from '../model/debitCards';
import { FundingScreens } from '../model/fundingScreens';

/**
 * Turns a pattern into a list of places: '0' becomes an expression for one digit, and other
 * characters stand for themselves. '0000 0000 0000 0000' gives 16 digit places and three fixed
 * spaces, so the stored number contains spaces that `toEnteredCard` takes out.
 */
const toMask = (form: string) => [...form].map((place) => (place === '0' ? /\d/ : place));

const FIELDS = {
  number: { mask: toMask('0000 0000 0000 0000'), autoComplete: 'cc-number' },
  expiry: { mask: expiryMask, autoComplete: 'cc-exp' },
  cvc: { mask: toMask('000'), autoComplete: 'cc-csc' },
} as const;

function failureText(error: unknown) {
  const copy = getCopy().debitCardScreen;
  // False for an error that isn't a `CardRefusal`, such as a failed setup request, so that it ends
  // in the general text.
  const code = error instanceof CardRefusal && error.code;
  if (code === 'not_debit') return copy.notDebit;
  return code === 'card_declined' ? copy.declined : copy.failed;
}

type CardFieldProps = Pick<ComponentProps<typeof SheetTextInput>, 'isInvalid' | 'flex'> & {
  name: keyof CardFields;
  value: string;
  onChangeText: (text: string) => void;
};

function CardField({ name, value, onChangeText, isInvalid, flex }: CardFieldProps) {
  const copy = getCopy().debitCardScreen;
  const { mask, autoComplete } = FIELDS[name];
  const masked = useMaskedInput({ value, mask, onChangeText });
  return (
    <VStack space="1" flex={flex}>
      <Text variant="labelS">{copy[name]}</Text>
      <SheetTextInput
        {...masked}
        placeholder={undefined}
        accessibilityLabel={copy[name]}
        keyboardType="number-pad"
        autoComplete={autoComplete}
        isInvalid={isInvalid}
        errorText={copy[`${name}Error`]}
      />
    </VStack>
  );
}

interface DebitCardScreenProps {
  /** The guest has come from the list of saved cards, and goes back there with the cross. */
  addingPaymentMethod: boolean;
  fundingMethods: FundingMethod[];
  /**
   * Holds a card id, not a position. It is kept just to be handed back to the list of cards.
   */
  selectedCardIndex?: string;
  cardsPayload?: SavedDebitCard[];
}

export function DebitCardScreen(props: DebitCardScreenProps) {
  const {
    addingPaymentMethod,
    fundingMethods,
    selectedCardIndex: cardId = '',
    cardsPayload: cards = [],
  } = props;
  const show = useShowFundingScreen();
  const [fields, setFields] = useState<CardFields>({ number: '', expiry: '', cvc: '' });
  const [wasSubmitted, setWasSubmitted] = useState(false);
  const [failure, setFailure] = useState<string>();
  const faulty = findFaultyFields(fields, useNow());
  const { debitCardScreen: copy, addFunds } = getCopy();

  const [save, isSaving] = useBusyAction(async () => {
    // Set before the check, so that a press which sends nothing still marks the faulty fields.
    setWasSubmitted(true);
    setFailure(undefined);
    if (Object.values(faulty).includes(true)) return;
    try {
      const { clientSecret } = await accepted(postSetupIntentRequest());
      const saved = await confirmSetupIntent(clientSecret, toEnteredCard(fields));
      // The funding methods go along because the next screen can't look them up here. If the guest
      // has closed the sheet in the meantime, `show` does nothing.
      show({
        screen: FundingScreens.AmountSelect,
        payload: { selectedCardParam: saved.cardId, fundingMethods },
      });
    } catch (error) {
      logFsFailure('Unable to save the debit card')(error);
      setFailure(failureText(error));
    }
  });

  // Gives the list back the cards and the selection it came with, so leaving the form changes
  // neither.
  const backToCards = () =>
    show({ screen: FundingScreens.PaymentMethod, payload: { cardId, cards, fundingMethods } });
  useFundingHeader(addFunds.titles.DebitCard, addingPaymentMethod ? backToCards : undefined);
  useFooterButton({ label: copy.save, isLoading: isSaving, onPress: save });

  const bind = (name: keyof CardFields) => ({
    name,
    value: fields[name],
    // Builds on the latest state rather than on `fields` of this render, so that changes to two
    // fields in quick succession don't undo each other.
    onChangeText: (text: string) => setFields((before) => ({ ...before, [name]: text })),
    isInvalid: wasSubmitted && faulty[name],
  });

  return (
    <VStack space="4">
      <WarningBanner type={failure ? 'error' : 'warning'}>{failure ?? copy.debitOnly}</WarningBanner>
      <VStack space="4" width="100%" minHeight={Platform.OS === 'android' ? 300 : 200}>
        <CardField {...bind('number')} />
        <HStack space="4">
          <CardField {...bind('expiry')} flex={1} />
          <CardField {...bind('cvc')} flex={1} />
        </HStack>
      </VStack>
    </VStack>
  );
}
