import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useLocale } from '@/core/locale/intlContext';
import { useCustomizableContent } from '@/loyalty/customizableContentContext';
import { getLocaleTextBlock, parseSanityBlockMultipleValues } from '@/loyalty/model/blockContent';
import useLoyaltyCardRegion from '@/loyalty/useLoyaltyCardRegion';
import { Header, VStack } from '@/universal-components';

const centred = { textAlign: 'center' } as const;
const bold = { ...centred, fontWeight: 'bold' } as const;

export function RewardsUnavailableText() {
  const { formatMessage } = useIntl();
  const { locale, readableRegions } = useLocale();
  const { loyaltyRegion } = useLoyaltyCardRegion();
  const text = getLocaleTextBlock(useCustomizableContent().loyaltyContent, 'rewardsUnavailableBlockText');
  const country =
    (loyaltyRegion && readableRegions[loyaltyRegion]) || formatMessage({ id: 'differentRegion' });
  const blocks = parseSanityBlockMultipleValues(text, { language: locale, country }) ?? [];
  return (
    <>
      <SanityBlockRenderer content={blocks.slice(0, -1)} textProps={centred} />
      <SanityBlockRenderer content={blocks.slice(-1)} textProps={bold} />
    </>
  );
}

/** For a guest whose loyalty card belongs to another country than the app is set to. */
export function RewardsUnavailableOverlay() {
  const { formatMessage } = useIntl();
  const { isInSameRegion, loading } = useLoyaltyCardRegion();
  if (isInSameRegion || loading) return null;
  return (
    <VStack testID="rewards-unavailable" flex={1} p="6" space="2" justifyContent="center">
      <Header variant="headerTwo" textAlign="center">
        {formatMessage({ id: 'loyaltyUnavailableInRegionOops' })}
      </Header>
      <RewardsUnavailableText />
    </VStack>
  );
}
