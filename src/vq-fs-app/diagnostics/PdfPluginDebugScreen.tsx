/*
 * Shows a sample agreement whose footer button unlocks once the last page has been reached. The
 * viewer reports the page count and each page turn, and the button's state is derived from those
 * two numbers.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { getFinancialSettings } from '@/core/mini-apps/financialServices';
import { Box, Text, VStack } from '@/vq-design-system/src';
import { useToast } from '../components/controls/useToast';
import { getTestID } from '../components/getTestID';
import { BaseScreen } from '../components/screen/BaseScreen';
import { PdfDocument } from '../pdf/PdfDocument';

export function PdfPluginDebugScreen() {
  const toast = useToast();
  // The hook draws the screen again when the window changes, so the viewer's height of half the
  // window follows a rotation.
  const { height } = useWindowDimensions();
  const [pageCount, setPageCount] = useState(0);
  // The furthest page, not the current one, so leafing back does not lock the button. Turning to
  // 2, 3 and then 1 leaves it at 3.
  const [furthestPage, setFurthestPage] = useState(0);
  // Without the first test, 0 >= 0 would unlock the button before the document has loaded. Pages
  // are taken to count from 1, so page 3 of 3 is the end.
  const hasReachedEnd = pageCount > 0 && furthestPage >= pageCount;

  return (
    <BaseScreen
      title="Pdf Plugin Debug Screen"
      rightSlotDefaultClose={false}
      paddingX="4"
      noFooter={false}
      footerButtonText="Agree and continue"
      disableFooterButton={!hasReachedEnd}
      onFooterButtonPress={() => toast.success({ message: 'Success!' })}
      testID={getTestID('pdf-plugin-debug-screen')}
    >
      <VStack flex={1} space="3">
        <Text variant="headingS" accessibilityRole="header">
          Please read and agree to the following before continuing
        </Text>
        <Box flexGrow={1} height={height / 2}>
          <PdfDocument
            url={getFinancialSettings().sampleDocumentUrl ?? ''}
            onLoad={setPageCount}
            onPageChanged={(page) => setFurthestPage((furthest) => Math.max(furthest, page))}
            onError={(error) => toast.caution({ message: `Error: ${error}` })}
          />
        </Box>
        <Text variant="bodyS">Please scroll through the entire agreement before continuing</Text>
      </VStack>
    </BaseScreen>
  );
}
