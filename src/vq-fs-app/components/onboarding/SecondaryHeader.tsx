import { Box, HStack, PaymentIcons, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { Line } from '../controls/Line';
import { getTestID } from '../getTestID';

interface SecondaryHeaderProps {
  label?: string;
  text?: string;
  image?: 'Cash' | 'Credit';
}

/**
 * Limits the phone's text setting here, because this strip doesn't scroll and would leave too little room for the
 * form.
 */
const MOST_GROWTH = 1.15;

/** The strip that names the product being applied for. */
export function SecondaryHeader({ label, text, image = 'Cash' }: SecondaryHeaderProps) {
  const copy = getCopy().onboardingHeader;
  const CardIcon = image === 'Credit' ? PaymentIcons.KelmsCreditCard : PaymentIcons.KelmsEverydayAccount;
  return (
    <Box width="full" backgroundColor="base.freshWhite">
      <Line marginY="0" />
      <HStack px="4" py="2.5" space="2" alignItems="center">
        <Text
          variant="bodyMd"
          maxFontSizeMultiplier={MOST_GROWTH}
          testID={getTestID('secondaryHeader-label')}
        >
          {label ?? copy.settingUp}
        </Text>
        <Text
          variant="labelMd"
          maxFontSizeMultiplier={MOST_GROWTH}
          flex={1}
          textAlign="right"
          testID={getTestID('secondaryHeader-text')}
        >
          {text ?? copy.everydayAccount}
        </Text>
        <CardIcon testID={getTestID('secondaryHeader-card-icon')} />
      </HStack>
      <Line marginY="0" />
    </Box>
  );
}
