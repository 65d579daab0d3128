/*
 * Shows the gift card picture that the feature layout supplies.
 */
import { useIntl } from 'react-intl';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import Picture from '@/ui/picture/Picture';
import { Box } from '@/universal-components';

export function GiftCardImage() {
  const { formatMessage } = useIntl();
  // Each step may be absent, for instance before the layout has arrived, and then nothing is drawn
  // and no space is taken.
  const image = useFeatureLayout().featureLayout?.giftCardImage?.locale;
  if (!image) return null;
  return (
    <Box alignItems="center">
      <Picture
        image={image}
        alt={formatMessage({ id: 'giftCard' })}
        objectFitContain
        width={300}
        height={162}
      />
    </Box>
  );
}
