/*
 * Draws the overview side of the credit account: the amount owed, a small card picture that leads
 * to the details tab, a bar for the used part of the limit, and the payment buttons. Amounts and
 * the bar's share come from useCreditFigures, so they load and change together. Which buttons
 * appear depends on two separate conditions, an everyday account to pay from and the statement
 * balance flag. Explanations open in sheets through the shared sheet context, so the overview
 * keeps no state of its own.
 */
import { Box, Button, HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { useEverydayAccount } from '../../../accounts/accountSelectors';
import { useActivatedCard } from '../../../accounts/cardSelectors';
import { AccountType } from '../../../api/table/banking/accounts';
import { CardFront } from '../../../cards/components/CardFront';
import { PressableIcon } from '../../../components/controls/PressableIcon';
import { getTestID } from '../../../components/getTestID';
import { getCopy, interpolate } from '../../../copy/copy';
import { useStatementBalanceFlag } from '../../../flags/flagHooks';
import { useSheet } from '../../../sheets/sheetContext';
import { FrozenCardInfoText } from '../../components/FrozenCardInfoText';
import type { CreditTabProps } from '../../model/creditTabs';
import { useMakePayment } from '../../payment/CreditMakePaymentButton';
import { useCreditFigures } from '../useCreditFigures';
import { CreditBalanceInfo } from './CreditBalanceInfo';
import { usePaymentTutorialSheet } from './CreditPaymentTutorial';

export function CreditOverview({ toggleTabFunc }: CreditTabProps) {
  const { creditAccountInfo: copy, creditDetails } = getCopy();
  // The three amounts are formatted texts, whereas usedShare is a number from 0 to 1 meant for the
  // bar's width.
  const { SkeletonArea, connector, owing, available, limit, usedShare } = useCreditFigures();
  // CardFront is always given a boolean this way: without an activated credit card the picture is
  // drawn as not frozen.
  const isFrozen = useActivatedCard(AccountType.credit)?.isFrozen ?? false;
  // Besides showing the payment button, this sets the rank of the tutorial button: tertiary next
  // to the payment button, secondary when it stands alone.
  const canPayFromHere = useEverydayAccount() !== undefined;
  // The statement card has its own link to the tutorial.
  const hasStatementCard = useStatementBalanceFlag();
  const { openSheet } = useSheet();
  const openTutorial = usePaymentTutorialSheet();
  // Called even when the payment button is not drawn, because React hooks must run in the same
  // order on each render.
  const makePayment = useMakePayment();

  // The sheet's title is the same copy as the info icon's accessibility label, so a screen reader
  // announces what will open.
  const explainBalances = () =>
    openSheet({
      sheetContent: { bodyContent: <CreditBalanceInfo /> },
      sheetProps: { headerProps: { title: copy.aboutBalances, closeOnX: true } },
    });

  // The filled part of the bar is left out while connector is set, so that a share worked out from
  // placeholder figures is not drawn as if it were real. Afterwards its width follows usedShare:
  // with a limit of 100000 cents and 25000 available the share is 0.75 and the width 75%. The
  // share is clamped in useCreditFigures, which keeps the fill within its track.
  return (
    <VStack space="4">
      <SkeletonArea connect={connector}>
        <VStack space="4">
          <HStack alignItems="center" space="3">
            <Box flex={1}>
              <HStack alignItems="center" space="2">
                <Text color="secondary_1" flexShrink={1} disableSkeleton>
                  {creditDetails.currentBalance}
                </Text>
                <PressableIcon
                  variant="Info"
                  accessibilityLabel={copy.aboutBalances}
                  onPress={explainBalances}
                />
              </HStack>
              <Text variant="headingL" testID={getTestID('credit-current-balance')}>
                {owing}
              </Text>
            </Box>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={copy.showDetails}
              onPress={toggleTabFunc}
              width={104}
            >
              <CardFront product="credit" isFrozen={isFrozen} />
            </Pressable>
          </HStack>
          <VStack space="2">
            <Box height={8} borderRadius="full" backgroundColor="secondary_6" overflow="hidden">
              {!connector && (
                <Box
                  height={8}
                  width={`${usedShare * 100}%`}
                  borderRadius="full"
                  backgroundColor="secondary"
                />
              )}
            </Box>
            <Text variant="bodyS" color="secondary_1">
              {interpolate(copy.availableOfLimit, { available, limit })}
            </Text>
          </VStack>
        </VStack>
      </SkeletonArea>
      {isFrozen && <FrozenCardInfoText accountType={AccountType.credit} />}
      {canPayFromHere && (
        <Button variant="primary" onPress={makePayment}>
          {copy.makePayment}
        </Button>
      )}
      {!hasStatementCard && (
        <Button variant={canPayFromHere ? 'tertiary' : 'secondary'} onPress={openTutorial}>
          {copy.howToPay}
        </Button>
      )}
    </VStack>
  );
}
