/*
 * Draws one pressable tile for a credit card type, with its copy, its reward points and, for the
 * secured type, a line of rates. The card type is the key into the copy, so one component serves
 * both types. It keeps no state: the parent decides what a press does and when the tile is
 * disabled. The rates sentence is built by an exported function, so the promo screen shows the
 * same numbers.
 */
import { HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { SubAccountType } from '../../../api/table/banking/accounts';
import { Line } from '../../../components/controls/Line';
import { getCopy, getLanguage, interpolate } from '../../../copy/copy';
import { formatPercent } from '../../../format/money';
import { CardThumbnail } from '../CardThumbnail';
import { PRODUCT_BORDER } from '../ProductSelection';

/**
 * Copy and language are read at each call, so the sentence follows the language in force at render
 * time.
 */
export const securedRatesText = () =>
  interpolate(getCopy().CreditSelectionScreen.cta.SECURED.disclaimerText, {
    fromRate: formatPercent(25.99, getLanguage()),
    toRate: formatPercent(27.99, getLanguage()),
  });

interface CreditSelectionCardProps {
  cardType: SubAccountType;
  disabled?: boolean;
  onPress: () => void;
}

export function CreditSelectionCard({ cardType, disabled, onPress }: CreditSelectionCardProps) {
  const { cta } = getCopy().CreditSelectionScreen;
  // The enum's value is the key here, so a new card type needs a copy entry under that value.
  // `pointsCopy` sits beside those entries and is shared by them.
  const { title, subtitle, text, points } = cta[cardType];
  return (
    <Pressable
      accessibilityRole="button"
      p="4"
      rowGap="2"
      borderRadius="md"
      backgroundColor="base.freshWhite"
      {...PRODUCT_BORDER}
      isDisabled={disabled}
      opacity={disabled ? 0.7 : 1}
      onPress={() => onPress()}
    >
      <HStack space="3" alignItems="center">
        <CardThumbnail />
        <VStack flex={1} space="1">
          <Text variant="labelMd">{title}</Text>
          <Text variant="bodyXs" color="secondary_1">
            {subtitle}
          </Text>
          <Text variant="bodyS" color="secondary_1">
            {text}
          </Text>
          {cardType === SubAccountType.Secured && (
            <Text variant="bodyXs" color="secondary_2">
              {securedRatesText()}
            </Text>
          )}
        </VStack>
        <Icons.ChevronRight color="secondary_2" />
      </HStack>
      <Line />
      <HStack justifyContent="space-between" space="2">
        <Text variant="bodyXs">{cta.pointsCopy}</Text>
        <Text variant="labelXs" maxWidth="65%" textAlign="right">
          {points}
        </Text>
      </HStack>
    </Pressable>
  );
}
