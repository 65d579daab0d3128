/*
 * Shows that the offer is activated, where its code was sent, and a foldable list of steps for
 * using it. The customer is asked for when the view mounts and read from the shared customer
 * context, so the address line stays empty until a customer is there.
 */
import { useEffect, useState } from 'react';
import { Accordion, Chip, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { useCustomerContext, useFetchCustomer } from '../../accounts/useFetchCustomer';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';

/**
 * Steps past the third get no number, as the last entry of the copy is a hint: index 2 gives “3.”,
 * index 3 gives none.
 */
const NUMBERED_STEPS = 3;

export function FlicklaneOffer() {
  const { customer } = useCustomerContext();
  const { fetchCustomer } = useFetchCustomer();
  const [isOpen, setIsOpen] = useState(true);
  // React takes whatever `fetchCustomer` returns here as the clean-up, so it must return a
  // function or nothing.
  useEffect(() => fetchCustomer(), [fetchCustomer]);
  const copy = getCopy().mediaCardHomePage.flicklane.offerSheet;

  return (
    <VStack space="2">
      <Chip variant="success" rightIcon="Activated" alignSelf="flex-start">
        {copy.claimButtonText}
      </Chip>
      <Text variant="headingMd" accessibilityRole="header">
        {copy.title}
      </Text>
      <Text color="secondary_1">{copy.description}</Text>
      <Text variant="labelMd">{customer?.email}</Text>
      <Line />
      <Accordion expanded={isOpen} onChange={setIsOpen}>
        <Accordion.Header>
          <HStack minHeight={44} alignItems="center" justifyContent="space-between">
            <Text variant="headingXs">{copy.howToUseTitle}</Text>
            {isOpen ? <Icons.Minus /> : <Icons.Plus />}
          </HStack>
        </Accordion.Header>
        <Accordion.Content>
          <VStack space="2">
            {copy.howToUseSteps.map((step, index) => (
              <HStack key={step} space="2">
                {index < NUMBERED_STEPS && <Text variant="labelS">{`${index + 1}.`}</Text>}
                <Text variant="bodyS" flex={1}>
                  {step}
                </Text>
              </HStack>
            ))}
          </VStack>
        </Accordion.Content>
      </Accordion>
    </VStack>
  );
}
