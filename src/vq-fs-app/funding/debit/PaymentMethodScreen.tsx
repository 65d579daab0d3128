/*
 * Lists the saved debit cards as radio buttons, with a button below them for adding another. The
 * screen keeps no selection of its own: a press on a card goes straight back to the amount with
 * that card's id. The form for a new card gets the list and the selection as payload, since it
 * needs them to come back here.
 */
import { Fragment } from 'react';
import { useNow } from '@/core/time/clock';
import { Icons, Pressable, Radio, Text } from '@/vq-design-system/src';
import { RadioButton } from '@/vq-design-system/src/components/composites/radio/RadioButton';
import { type FundingMethod, FundingTitleEnum, type SavedDebitCard } from '../../api/table/banking/funding';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';
import { useFundingHeader, useShowFundingScreen } from '../fundingSheet';
import { isExpired } from '../model/debitCards';
import { FundingScreens } from '../model/fundingScreens';
import { CardLayout } from './CardLayout';

const row = { flexDirection: 'row', alignItems: 'center', columnGap: '3', minHeight: 64 } as const;

interface PaymentCardProps {
  cardData: SavedDebitCard;
  /** The selected card's id. */
  selectCard: string;
  updateCardSelection: (cardId: string) => void;
}

function PaymentCard({ cardData, selectCard, updateCardSelection }: PaymentCardProps) {
  // An expired card stays visible but can't be chosen. It may still be checked if its id was
  // passed in as the selected one.
  const disabled = isExpired(cardData, useNow());
  const checked = cardData.id === selectCard;
  return (
    <Pressable
      {...row}
      accessibilityRole="radio"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      onPress={() => updateCardSelection(cardData.id)}
    >
      <CardLayout cardData={cardData}>
        <RadioButton isSelected={checked} />
      </CardLayout>
    </Pressable>
  );
}

interface PaymentMethodScreenProps {
  cardId: string;
  cards: SavedDebitCard[];
  fundingMethods: FundingMethod[];
}

export function PaymentMethodScreen({ cardId, cards, fundingMethods }: PaymentMethodScreenProps) {
  const show = useShowFundingScreen();
  const copy = getCopy().addFunds;
  // Serves both the press on a card and the cross in the header. The debit tab is named
  // explicitly, and the methods are passed on so that the amount screen still has its tabs.
  const returnWith = (selectedCardParam: string) =>
    show({
      screen: FundingScreens.AmountSelect,
      payload: { selectedCardParam, paymentType: FundingTitleEnum.debit, fundingMethods },
    });
  const addCard = () =>
    show({
      screen: FundingScreens.DebitCard,
      payload: {
        addingPaymentMethod: true,
        cardsPayload: cards,
        selectedCardIndex: cardId,
        fundingMethod: fundingMethods,
      },
    });
  // The cross returns the id that came in, so the selection stays as it was instead of the sheet
  // closing.
  useFundingHeader(copy.paymentMethodsTitle, () => returnWith(cardId));

  return (
    <>
      <Radio.Group accessibilityLabel={copy.titles.PaymentMethod}>
        {cards.map((card) => (
          <Fragment key={card.id}>
            <PaymentCard cardData={card} selectCard={cardId} updateCardSelection={returnWith} />
            <Line marginY="0" />
          </Fragment>
        ))}
      </Radio.Group>
      <Pressable {...row} accessibilityRole="button" onPress={addCard}>
        <Icons.PaymentMethods color="base.alwaysRed" />
        <Text variant="labelMd" color="base.alwaysRed">
          {copy.addCard}
        </Text>
      </Pressable>
    </>
  );
}
