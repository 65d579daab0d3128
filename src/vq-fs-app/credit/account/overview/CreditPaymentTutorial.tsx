/*
 * Lists the numbered steps for paying the credit card, with the processing time below and a button
 * that leads to the card details. The second export wraps this content in a sheet, so callers need
 * just the function it returns.
 */
import { Button, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../../components/controls/Line';
import { getCopy } from '../../../copy/copy';
import { useFsNavigation } from '../../../navigation/useFsNavigation';
import { useSheet } from '../../../sheets/sheetContext';
import { DetailItem } from '../../components/DetailItem';
import { CreditTabs } from '../../model/creditTabs';

export function CreditPaymentTutorial() {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const copy = getCopy().creditCardPayment;
  // The order here is the order on screen, numbered from index + 1, so the first step reads "1.".
  // Each text also serves as its React key, so the four must differ from one another.
  const steps = [
    copy.makePaymentSubheadingStep1,
    copy.makePaymentSubheadingStep2,
    copy.makePaymentSubheadingStep3,
    copy.makePaymentSubheadingStep4,
  ];

  // The tutorial lies in a sheet above the screens, so changing the screen is not enough: the
  // sheet has to be closed as well.
  const viewCardDetails = () => {
    // Pushing adds a further creditAccount screen even when one is already open, so the initial
    // tab is passed to a new screen and going back leads to the earlier one.
    navigation.push('creditAccount', { initializeWithTab: CreditTabs.Details });
    closeSheet();
  };

  return (
    <VStack space="3">
      <Text variant="headingS" accessibilityRole="header">
        {copy.makePaymentHeading}
      </Text>
      {steps.map((step, index) => (
        <HStack key={step} space="2">
          <Text variant="labelMd" minWidth={20}>{`${index + 1}.`}</Text>
          <Text flex={1}>{step}</Text>
        </HStack>
      ))}
      <Line />
      <Button variant="tertiary" rightSection={<Icons.ChevronRight />} onPress={viewCardDetails}>
        {copy.viewMyCardDetails}
      </Button>
      <DetailItem description={copy.processingTimeText} value={copy.processingDayText} />
    </VStack>
  );
}

/** Gives the function that opens the tutorial. */
export function usePaymentTutorialSheet() {
  // The hook has to run during render, but the returned function reads the copy and builds the
  // content at the moment of opening.
  const { openSheet } = useSheet();
  return () =>
    openSheet({
      sheetContent: { bodyContent: <CreditPaymentTutorial /> },
      sheetProps: { headerProps: { title: getCopy().creditCardPayment.title, closeOnX: true } },
    });
}
