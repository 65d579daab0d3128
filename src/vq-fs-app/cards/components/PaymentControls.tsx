/*
 * Gives the holder the switch that freezes the activated card of one type of account, or what
 * stands in for it while there is no such card. A known card wins over a retry, and a retry wins
 * over the skeleton. A press on the switch goes to freeze together with the card of the current
 * render.
 */
import { HStack, Icons, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useAccount } from '../../accounts/accountSelectors';
import { useActivatedCard } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { useFetchCards } from '../../accounts/useFetchCards';
import type { AccountType } from '../../api/table/banking/accounts';
import { FailedState } from '../../components/content/FailedState';
import { getCopy } from '../../copy/copy';
import { useWhenOnTop } from '../../navigation/useWhenOnTop';
import { useFreeze } from '../useFreeze';
import { FreezeSpending } from './FreezeSpending';

export function PaymentControls({ accountType }: { accountType: AccountType }) {
  const card = useActivatedCard(accountType);
  const retryCards = useCardsRetry(accountType);
  const freeze = useFreeze(accountType);
  const account = useAccount(accountType);
  const { fetchAndSetAccountCards } = useFetchCards();
  // The guest may have frozen the card on another phone.
  useWhenOnTop(() => account && fetchAndSetAccountCards(accountType, account.id));
  // Called ahead of the early returns below, as React needs the same hooks in the same order on
  // each render.
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: card?.isFrozen ?? false,
    placeHolderData: false,
    isLoadingPredicate: () => !card,
  });
  // Checked before retryCards, so a card that is already known keeps its switch even if there is
  // something to retry.
  if (card)
    return <FreezeSpending isCardFrozen={data} onToggleFreeze={(isFrozen) => freeze(card, isFrozen)} />;

  if (retryCards) return <FailedState onRetry={retryCards} />;

  const copy = getCopy().creditCardSettings;
  return (
    <SkeletonArea connect={connector}>
      <HStack alignItems="center" space="3" py="3">
        <Icons.Snowflake />
        <VStack flex={1} alignItems="flex-start" space="1">
          <Text variant="labelMd">{copy.freezeCardTitle}</Text>
          <Text variant="bodyS">{copy.creditCardFreeze.freezeCardInstantlyText}</Text>
        </VStack>
      </HStack>
    </SkeletonArea>
  );
}
