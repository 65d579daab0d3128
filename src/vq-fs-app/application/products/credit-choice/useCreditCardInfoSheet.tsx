/*
 * Builds a sheet that compares the unsecured and the secured card, and a hook that opens it. The
 * body is a stack of two-column rows made from the shared comparison parts, and its texts come
 * from the same copy as the selection screen. Opening the sheet first logs the click and then
 * passes the body to the sheet context.
 */
import { Box, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../../analytics/useLogger';
import { Line } from '../../../components/controls/Line';
import { LinkButton } from '../../../components/controls/LinkButton';
import { getCopy, interpolate } from '../../../copy/copy';
import { useSheet } from '../../../sheets/sheetContext';
import { useInAppLink } from '../../components/useInAppLink';
import { CardThumbnail } from '../CardThumbnail';
import { OrderedList, RewardPoints, TableRowHeader } from './comparisonParts';

/**
 * The lock badge is positioned against the inner `Box`, which wraps just the thumbnail. The
 * offsets of -8 push it past the top right corner, whatever the title below measures.
 */
const CardColumn = ({ title, isSecured }: { title: string; isSecured?: boolean }) => (
  <VStack flex={1} alignItems="center" space="2">
    <Box>
      <CardThumbnail width={104} />
      {isSecured && (
        <Box
          position="absolute"
          right={-8}
          top={-8}
          p="1"
          borderRadius="full"
          backgroundColor="base.donutLight"
        >
          <Icons.Locked />
        </Box>
      )}
    </Box>
    <Text variant="labelS" textAlign="center">
      {title}
    </Text>
  </VStack>
);

/**
 * The columns are tied together by order alone: in each pair the unsecured card comes first and
 * the secured one second. A row with its values swapped would credit them to the wrong card.
 */
export function CreditCardInfoBody() {
  const { CreditSelectionScreen, learnMore } = getCopy();
  const { cta, creditCardInfoSheet: copy } = CreditSelectionScreen;
  const openSite = useInAppLink(learnMore.link);
  // Puts the number into the copy's sentence, so `upTo(15)` fills its `points` placeholder with 15
  // for the unsecured column and `upTo(12)` does so with 12 for the secured one.
  const upTo = (points: number) => interpolate(copy.upTo, { points });
  return (
    <VStack space="3">
      <HStack space="3">
        <CardColumn title={cta.UNSECURED.title} />
        <CardColumn title={cta.SECURED.title} isSecured />
      </HStack>
      <TableRowHeader text={copy.atKelms} />
      <HStack space="3">
        <RewardPoints headline={upTo(15)} superscript="1" subHeadline={copy.pointsPerDollar} />
        <RewardPoints headline={upTo(12)} superscript="2" subHeadline={copy.pointsPerDollar} />
      </HStack>
      <TableRowHeader text={copy.securityDeposit} />
      <HStack space="3">
        <RewardPoints headline={copy.noDeposit} subHeadline={copy.noDepositCaption} />
        <RewardPoints headline={copy.deposit} subHeadline={copy.depositCaption} />
      </HStack>
      <Line />
      <Text variant="headingXs" accessibilityRole="header">
        {copy.howItWorks}
      </Text>
      <OrderedList items={copy.steps} />
      <LinkButton label={learnMore.text} onPress={openSite} />
    </VStack>
  );
}

export function useCreditCardInfoSheet() {
  const { openSheet } = useSheet();
  const { loggerEvent } = useLogger();

  function openCreditCardInfoSheet() {
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.CreditSelectionWhatsTheDifference,
      element: 'button',
      element_action: 'submit',
    });
    // The title is read when the sheet opens, not when the hook runs.
    openSheet({
      sheetContent: { bodyContent: <CreditCardInfoBody /> },
      sheetProps: {
        headerProps: { title: getCopy().CreditSelectionScreen.creditCardInfoSheet.title, closeOnX: true },
      },
    });
  }
  return { openCreditCardInfoSheet };
}
