/*
 * Draws the details side of the credit account: the card picture, buttons for revealing it and for
 * the wallet, then balances, limit and interest rates. Two hooks feed it independently.
 * useRevealedCard decides how the picture is drawn and whether the reveal button is there, while
 * useCreditFigures delivers texts that are already formatted, plus the skeleton parts to draw them
 * in. Pressing the picture calls toggleTabFunc, so the parent decides which tab is shown.
 */
import type { PropsWithChildren } from 'react';
import { Button, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { useActivatedCard } from '../../../accounts/cardSelectors';
import { useCustomerContext } from '../../../accounts/useFetchCustomer';
import { AccountType } from '../../../api/table/banking/accounts';
import { CardImage } from '../../../cards/components/CardImage';
import { WalletButton } from '../../../cards/wallet/WalletButton';
import { Line } from '../../../components/controls/Line';
import { getCopy } from '../../../copy/copy';
import { DetailItem } from '../../components/DetailItem';
import { FrozenCardInfoText } from '../../components/FrozenCardInfoText';
import type { CreditTabProps } from '../../model/creditTabs';
import { useCreditFigures } from '../useCreditFigures';
import { useRevealedCard } from './useRevealedCard';

/**
 * The heading is fixed copy that does not depend on the account, so disableSkeleton exempts it
 * from the SkeletonArea around it.
 */
const Heading = ({ children }: PropsWithChildren) => (
  <Text variant="headingXs" accessibilityRole="header" disableSkeleton>
    {children}
  </Text>
);

export function CreditDetails({ toggleTabFunc }: CreditTabProps) {
  const { creditDetails: copy, creditAccountInfo } = getCopy();
  // SkeletonArea needs its capital letter to work as a JSX component. It is used with the
  // connector from the same hook call, and what remains in figures is read by name below.
  const { SkeletonArea, connector, ...figures } = useCreditFigures();
  const { customer } = useCustomerContext();
  // Undefined when there is no activated credit card, in which case the frozen note is left out
  // just as for an unfrozen card.
  const isFrozen = useActivatedCard(AccountType.credit)?.isFrozen;
  // When the screen loses focus or the app stops being active, isRevealed falls back to false, and
  // the reveal button returns by itself.
  const { isRevealed, reveal } = useRevealedCard();

  // The rates wait for the customer because their heading depends on isQuebecUser; until then the
  // balance rows stand alone.
  return (
    <VStack space="4">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={creditAccountInfo.showOverview}
        onPress={toggleTabFunc}
      >
        <CardImage accountType={AccountType.credit} isLoginSuccess={isRevealed} />
      </Pressable>
      {!isRevealed && (
        <Button variant="secondary" leftSection={<Icons.VisibilityOn />} onPress={() => reveal()}>
          {copy.revealCardDetails}
        </Button>
      )}
      <WalletButton />
      {isFrozen && <FrozenCardInfoText accountType={AccountType.credit} />}
      <SkeletonArea connect={connector}>
        <VStack space="2">
          <Heading>{copy.creditUsage}</Heading>
          <DetailItem description={copy.currentBalance} value={figures.owing} />
          <DetailItem description={copy.creditAvailable} value={figures.available} />
          <DetailItem description={copy.creditLimit} value={figures.limit} />
          {customer && (
            <VStack space="2">
              <Line />
              <Heading>{customer.isQuebecUser ? copy.creditRates : copy.interestRates}</Heading>
              <DetailItem description={copy.purchases} value={figures.purchaseRate} />
              <DetailItem description={copy.cashAdvances} value={figures.cashAdvanceRate} />
            </VStack>
          )}
        </VStack>
      </SkeletonArea>
    </VStack>
  );
}
