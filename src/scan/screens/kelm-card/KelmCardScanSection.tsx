/*
 * Shows the KelmCard's barcode under a heading, followed by a reminder to scan for rewards before
 * paying. The heading and the reminder don't depend on the barcode.
 */
import { Suspense } from 'react';
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import { HStack, Icon, Text } from '@/universal-components';
import { MobileOnlyContent } from '../../components/scanLayout';
import { BarcodeContainer, ContentBlock, KelmCardHeading } from './kelmCardParts';

/**
 * The drawing code is loaded when a barcode is first rendered, not with the page.
 */
const Barcode = lazyWithNullFallback(() => import('./Barcode'));

/**
 * The text may shrink and wrap but the icon may not, so a long message can't squeeze the icon.
 */
export const KelmsRewardsDisclaimer = ({ message }: { message: string }) => (
  <HStack
    width="full"
    p="$3"
    space="$2"
    rounded={12}
    alignItems="center"
    justifyContent="center"
    bg="token.background-inline-alert"
  >
    <Icon variant="info" flexShrink={0} color="token.icon-default" {...hiddenAccessibilityPlatformProps} />
    <Text color="token.text-default" fontSize="sm" flexShrink={1}>
      {message}
    </Text>
  </HStack>
);

export function KelmCardScanSection({ barcode }: { barcode: string }) {
  const { formatMessage } = useIntl();
  // An empty barcode leaves out the whole container instead of drawing a code without content. The
  // minimum height keeps the place free while Barcode loads, as Suspense has no fallback here, so
  // the reminder moves less when the code appears.
  return (
    <MobileOnlyContent>
      <ContentBlock>
        <KelmCardHeading>{formatMessage({ id: 'scanToPayWithYourKelmCard' })}</KelmCardHeading>
        {barcode !== '' && (
          <BarcodeContainer minHeight="112px" testID="kelm-card-barcode">
            <Suspense>
              <Barcode value={barcode} />
            </Suspense>
          </BarcodeContainer>
        )}
        <KelmsRewardsDisclaimer message={formatMessage({ id: 'scanForKelmsRewardsBeforePaying' })} />
      </ContentBlock>
    </MobileOnlyContent>
  );
}
