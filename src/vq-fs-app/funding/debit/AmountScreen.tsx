/*
 * Lets a guest choose how much to add from a saved debit card. The loader fetches the cards once
 * on mount and works out which one is preselected; the form below it keeps the amount and drives
 * the sheet's footer button. Pressing that button opens the confirmation with the card and the
 * amount in dollars, and pressing the card row opens the choice of payment method.
 */
import { useEffect, useState } from 'react';
import { useNow } from '@/core/time/clock';
import { HStack, Icons, Pressable, Switch, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { FundsAmount } from '../../amount/FundsAmount';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getCards } from '../../api/banking/funding';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import {
  type FundingMethod,
  MAX_DEBIT_DEPOSIT_CENTS,
  MIN_DEPOSIT_CENTS,
  type SavedDebitCard,
} from '../../api/table/banking/funding';
import { Line } from '../../components/controls/Line';
import { getCopy, interpolate } from '../../copy/copy';
import { placeHolderData } from '../../everyday/model/placeholders';
import { convertCentsToDollars } from '../../format/money';
import { useFooterButton } from '../../sheets/useFooterButton';
import { KelmpayAccount } from '../components/KelmpayAccount';
import { outlinedRow, Side } from '../components/Outlined';
import { useShowFundingScreen } from '../fundingSheet';
import { preselectCard } from '../model/debitCards';
import { formatCurrency } from '../model/formatCurrency';
import { FundingScreens } from '../model/fundingScreens';
import { CardLayout } from './CardLayout';

interface CardFormProps {
  cardDetail?: SavedDebitCard;
  onCardPress: () => void;
  fetchingCard: boolean;
}

function CardForm({ cardDetail, onCardPress, fetchingCard }: CardFormProps) {
  // While the cards are being fetched the row shows placeholder data. Afterwards cardDetail may
  // still be undefined, and CardLayout then invites the guest to add a payment method.
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: cardDetail,
    placeHolderData,
    isLoadingPredicate: () => fetchingCard,
  });
  return (
    <Side heading={getCopy().addFunds.from}>
      <SkeletonArea connect={connector}>
        <Pressable {...outlinedRow} accessibilityRole="button" onPress={onCardPress}>
          <CardLayout cardData={data}>
            <Icons.ChevronRight />
          </CardLayout>
        </Pressable>
      </SkeletonArea>
    </Side>
  );
}

/**
 * What the loader hands through untouched for the screens that follow.
 */
interface Onward {
  fundingMethods: FundingMethod[];
  onSuccess?: () => void;
}

interface AmountScreenProps extends Onward {
  /** The selected card's id. */
  selectedCardIndex: string;
  cards: SavedDebitCard[];
  fetchingCard: boolean;
}

function AmountScreen({
  selectedCardIndex,
  cards,
  fetchingCard,
  onSuccess,
  fundingMethods,
}: AmountScreenProps) {
  const show = useShowFundingScreen();
  const [amount, setAmount] = useState<MonetaryValue>();
  const [autoRefill, setAutoRefill] = useState(false);
  const copy = getCopy().addFunds;
  // Undefined if no card has the selected id, as with an empty list. The footer button is then
  // disabled.
  const card = cards.find(({ id }) => id === selectedCardIndex);
  const cents = amount?.valueCents ?? 0;
  // The confirmation takes dollars as a string, so 1999 cents goes on as '19.99'. No amount yet
  // counts as 0 cents, which is below the minimum.
  const value = String(convertCentsToDollars(cents));
  const isChosen = cents >= MIN_DEPOSIT_CENTS;
  // Both limits are inclusive: exactly the minimum and exactly the maximum can be sent. Above the
  // maximum the label still names the amount, but the button is disabled.
  const isTooMuch = cents > MAX_DEBIT_DEPOSIT_CENTS;

  useFooterButton({
    label: isChosen ? interpolate(copy.add, { amount: formatCurrency(value) }) : copy.selectAmount,
    isDisabled: !isChosen || isTooMuch || !card,
    // The check on card also narrows its type, so the payload carries a real card.
    onPress: () =>
      card &&
      show({
        screen: FundingScreens.Confirmation,
        payload: { selectedCardParam: card, value, onSuccess, fundingMethods },
      }),
  });

  return (
    <VStack space="4">
      <FundsAmount value={amount} setValue={setAmount} />
      <CardForm
        cardDetail={card}
        fetchingCard={fetchingCard}
        onCardPress={() =>
          show({
            screen: FundingScreens.PaymentMethod,
            payload: { cardId: selectedCardIndex, cards, fundingMethods },
          })
        }
      />
      <Side heading={copy.to}>
        <KelmpayAccount variant="compact" />
      </Side>
      <Line marginY="0" />
      <HStack alignItems="center" justifyContent="space-between">
        <Text variant="labelMd">{copy.autoRefill}</Text>
        <Switch isChecked={autoRefill} onToggle={setAutoRefill} accessibilityLabel={copy.autoRefill} />
      </HStack>
    </VStack>
  );
}

export function DebitAmountLoader({ selectedCardParam, ...onward }: Onward & { selectedCardParam?: string }) {
  const now = useNow();
  // Undefined means still loading and shows the skeleton; an empty array means that the read has
  // ended without cards.
  const [cards, setCards] = useState<SavedDebitCard[]>();
  useEffect(() => {
    // The catch comes before the then, so a failed read also ends in an empty list. The other way
    // round, a failure would leave the cards undefined and the skeleton in place for good.
    accepted(getCards())
      .catch(logFsFailure('Unable to fetch the debit cards'))
      .then((saved) => setCards(saved ?? []));
  }, []);
  return (
    <AmountScreen
      {...onward}
      cards={cards ?? []}
      selectedCardIndex={preselectCard(cards ?? [], selectedCardParam, now)}
      fetchingCard={!cards}
    />
  );
}
