/*
 * Shows which card is about to be replaced or deactivated, with its type, last digits and a
 * matching icon. The reason picks the heading, the card picks the text and icon, and isLoading
 * covers just the card's text with a skeleton.
 */
import { HStack, Icons, PaymentIcons, Text, VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { accountTypeNameText } from '../../accounts/cardFunctions';
import type { Card } from '../../api/table/banking/cards';
import { CardProduct, ReplaceReason } from '../../api/table/banking/cards';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';

interface DeactivatingCardInfoBoxProps {
  /**
   * May be absent, for example during loading; the card text is then empty.
   */
  card?: Card;
  isLoading: boolean;
  /**
   * DAMAGED gives the replacing text, and any other reason gives the deactivating text.
   */
  replaceReason: ReplaceReason;
}

export function DeactivatingCardInfoBox({ card, isLoading, replaceReason }: DeactivatingCardInfoBoxProps) {
  const copy = getCopy().reissueCardScreen.replaceYourOldCardScreen;
  // A missing card counts as not prepaid, so the credit icon and its test ID are used until a
  // prepaid card arrives.
  const isPrepaid = card?.cardProduct === CardProduct.PREPAID;
  const CardIcon = isPrepaid ? PaymentIcons.KelmsEverydayAccount : PaymentIcons.KelmsCreditCard;
  // The no-break space keeps the asterisks and the digits on one line, as in "**** 1234".
  return (
    <VStack
      space="2"
      p="4"
      borderWidth={1}
      borderColor="secondary_5"
      borderRadius="md"
      backgroundColor="surface_3"
    >
      <HStack space="2" alignItems="center">
        <Icons.Remove color="base.alwaysRed" />
        <Text variant="headingXs">
          {replaceReason === ReplaceReason.DAMAGED ? copy.replacingText : copy.deactivatingText}
        </Text>
      </HStack>
      <HStack space="2" alignItems="center" justifyContent="space-between">
        <SkeletonArea connect={isLoading}>
          <Text flexShrink={1} loadingText="Kelms Credit Card **** 0000">
            {card ? `${accountTypeNameText(card)} ****\u00a0${card.last4}` : ''}
          </Text>
        </SkeletonArea>
        <CardIcon testID={getTestID(isPrepaid ? 'everyday-card-icon' : 'credit-card-icon')} />
      </HStack>
    </VStack>
  );
}
