/*
 * Shows the rewards logo and wording above the guest's points, with an optional subtitle between
 * them.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { HStack, SvgAssets, Text, VStack } from '@/vq-design-system/src';

const COLOR = 'base.alwaysRed';

/** The programme's name over the guest's points. */
export function KelmsRewardsPoints({
  points = 0,
  showSubtitle = false,
}: {
  points?: number;
  showSubtitle?: boolean;
}) {
  const { formatMessage } = useIntl();
  const { language } = useLocale();
  // Built once and placed on one of two sides: after the text in French, before it in other
  // languages. The two conditions below exclude each other, so the logo appears exactly once.
  const logo = (
    <SvgAssets.KelmsNoTrademark
      alt={formatMessage({ id: 'kelmsRewards' })}
      color={COLOR}
      height={24}
      testID="kelm-rewards-logo"
      width={50}
    />
  );
  // Points default to 0 when undefined, so the message still gets a number to format.
  return (
    <VStack alignItems="center" space="1">
      <HStack alignItems="center" justifyContent="center">
        {language !== 'fr' && logo}
        <Text color={COLOR} ml="1" variant="headingMd">{`${formatMessage({ id: 'rewardsIcon' })} `}</Text>
        {language === 'fr' && logo}
      </HStack>
      <VStack alignItems="center">
        {showSubtitle && (
          <Text testID="kelms-rewards-points-subtitle" textAlign="right" variant="bodyMd">
            {formatMessage({ id: 'ltldYouHave' })}
          </Text>
        )}
        <Text testID="kelm-rewards-loyalty" variant="headingL">
          {formatMessage({ id: 'loyaltyDropdownPoints' }, { points })}
        </Text>
      </VStack>
    </VStack>
  );
}
