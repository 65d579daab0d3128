/*
 * Shows a balance as large dollars, smaller cents and a separate dollar sign, under the card's
 * name and number. `KelmCardFace` puts the same content on a rounded, decorated box and fixes its
 * ink to white, so both looks share one layout. While `isLoading` is set, a spinner replaces the
 * name, the number and the balance together.
 */
import { useIntl } from 'react-intl';
import { brandColors } from '@/brand/palette';
import { centsToDollarsAndCentsArray } from '@/core/money/money';
import Styles from '@/ui/legacy-styles/styles';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, Center, Header, HStack, Spinner, Text } from '@/universal-components';

interface GiftCardInfoProps {
  isLoading?: boolean;
  /**
   * Both the visible amount and the spoken label are derived from this one value, so they can't
   * disagree.
   */
  totalCents: number;
  /** "inverted" is for a dark ground. */
  color?: 'inverted';
  /**
   * Shown exactly as given, so the caller does the grouping or masking.
   */
  cardNumberFormatted?: string;
}

/** What stands on the KelmCard: its name, its number and its balance. */
export function GiftCardInfo({ isLoading, totalCents, color, cardNumberFormatted }: GiftCardInfoProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser, currencyIsSuffix } = useUIContext();
  // Drives the spinner as well as the ink: without a `color` the text is black and the spinner
  // isn't reversed.
  const isInverted = color === 'inverted';
  const ink = isInverted ? Styles.color.white : Styles.color.black;
  // The two parts exist only for their different sizes. The row that holds them is a single
  // accessible image labelled with the whole formatted amount, so a screen reader doesn't meet
  // sign, dollars and cents as fragments.
  const [dollars, cents] = centsToDollarsAndCentsArray(totalCents);
  // Built once and placed before or after the digits. The two conditions on `currencyIsSuffix`
  // exclude each other, so the sign appears exactly once.
  const sign = (
    <Text color={ink} fontSize="2xl" lineHeight={40} fontWeight="bold" mx="0.5" opacity={0.5}>
      $
    </Text>
  );
  return (
    <Center testID="gift-card-info">
      {isLoading ? (
        <Spinner reversed={isInverted} />
      ) : (
        <>
          <Header variant="headerTwo" fontSize="xl" color={ink} mt="6" mb="1">
            {formatMessage({ id: 'kelmCard' })}
          </Header>
          <Text color={ink}>{cardNumberFormatted}</Text>
          <HStack accessible role="img" accessibilityLabel={formatCurrencyForUser(totalCents)} my="4">
            {!currencyIsSuffix && sign}
            <Text color={ink} fontSize={64} lineHeight={70} fontWeight="bold">
              {dollars}
            </Text>
            <Text color={ink} fontSize="2xl" lineHeight={40} fontWeight="bold">
              {cents}
            </Text>
            {currencyIsSuffix && sign}
          </HStack>
        </>
      )}
    </Center>
  );
}

/** The card itself, in the chain's brown. */
export const KelmCardFace = (info: Omit<GiftCardInfoProps, 'color'>) => (
  <Box
    width="full"
    maxWidth={340}
    minHeight={200}
    alignSelf="center"
    justifyContent="center"
    bg={Styles.color.secondary}
    borderRadius={20}
    overflow="hidden"
  >
    <Box position="absolute" top={-70} right={-60} size={150} rounded="full" bg={Styles.color.primary} />
    <Box position="absolute" bottom={-50} left={-40} size={110} rounded="full" bg={brandColors.donutCream} />
    <GiftCardInfo {...info} color="inverted" />
  </Box>
);
