import { HStack, Icons, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useActivatedCard } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import type { AccountType } from '../../api/table/banking/accounts';
import { FailedState } from '../../components/content/FailedState';
import { getCopy } from '../../copy/copy';
import { useFreeze } from '../useFreeze';
import { FreezeSpending } from './FreezeSpending';

export function PaymentControls({ accountType }: { accountType: AccountType }) {
  const card = useActivatedCard(accountType);
  const retryCards = useCardsRetry(accountType);
  const freeze = useFreeze(accountType);
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: card?.isFrozen ?? false,
    placeHolderData: false,
    isLoadingPredicate: () => !card,
  });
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
