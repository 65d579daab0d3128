/*
 * Stacks the legal texts under a product: a note on availability, two nutrition texts and the
 * sodium warning. All but the last come from `useFeatureDisclaimers` and may be absent, hence the
 * optional access. The availability note is shown only while no store is selected. The sodium
 * warning decides for itself whether to appear.
 */
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { useStoreContext } from '@/restaurants/storeContext';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Text } from '@/universal-components';
import { SodiumDisclaimerUS } from './SodiumFlag';

const smallPrint = { variant: 'copyTwo', fontSize: 'xs', textAlign: 'left' } as const;
const textProps = { ...smallPrint, mb: '2' };
const linkProps = { ...smallPrint, underline: true, color: Styles.color.black };

export const NutritionDisclaimer = ({ content }: { content?: unknown }) => (
  <SanityBlockRenderer
    testID="nutrition-disclaimer"
    content={content}
    textProps={textProps}
    linkProps={linkProps}
  />
);

export function LegalDisclaimers({
  hideNutritionLegalDisclaimer = false,
}: {
  /**
   * Null and undefined both leave the nutrition texts visible. True hides only those two, not the
   * availability note or the sodium warning.
   */
  hideNutritionLegalDisclaimer?: boolean | null;
}) {
  const { noStoreSelected } = useStoreContext();
  const { featureDisclaimers } = useFeatureDisclaimers();
  const availability = featureDisclaimers?.itemAvailability?.locale;
  return (
    <Box mb="1">
      {noStoreSelected && availability ? (
        <Text variant="copyTwo" mb="2">
          {availability}
        </Text>
      ) : null}
      {!hideNutritionLegalDisclaimer && (
        <Box testID="wizard-nutrition-disclaimer">
          <NutritionDisclaimer content={featureDisclaimers?.superUpsell?.localeRaw} />
          <NutritionDisclaimer content={featureDisclaimers?.calorie?.localeRaw} />
        </Box>
      )}
      <SodiumDisclaimerUS />
    </Box>
  );
}
