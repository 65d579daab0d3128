/*
 * Lays out one debit card as a row with its brand, last four digits and expiry, and leaves room at
 * the end for whatever the caller adds. Without a card it shows the text for adding a payment
 * method.
 */
import type { PropsWithChildren } from 'react';
import { useNow } from '@/core/time/clock';
import { Box, HStack, Icons, Text, useIsSkeletonLoading } from '@/vq-design-system/src';
import type { SavedDebitCard } from '../../api/table/banking/funding';
import { getCopy } from '../../copy/copy';
import { brandName, expiryText, isExpired } from '../model/debitCards';

export function CardLayout({ cardData, children }: PropsWithChildren<{ cardData?: SavedDebitCard }>) {
  const now = useNow();
  const isPlaceholder = useIsSkeletonLoading();
  const copy = getCopy().addFunds;
  // Placeholder data is left out of the check, so a row that is still loading is never dimmed or
  // labelled as expired. This affects the look alone; whether an expired card may be used is up to
  // the caller.
  const hasExpired = cardData && !isPlaceholder && isExpired(cardData, now);
  return (
    <HStack flex={1} alignItems="center" space="3" opacity={hasExpired ? 0.5 : 1}>
      {cardData && <Icons.PaymentMethods />}
      <Box flex={1} alignItems="flex-start">
        <Text variant="labelMd">{cardData ? brandName(cardData) : copy.noCard}</Text>
        {hasExpired && <Text variant="bodyS">{copy.expired}</Text>}
      </Box>
      {cardData && (
        <Box alignItems="flex-end">
          <Text>{`**** ${cardData.last4}`}</Text>
          <Text variant="bodyS" color="secondary_1">
            {expiryText(cardData)}
          </Text>
        </Box>
      )}
      {children}
    </HStack>
  );
}
