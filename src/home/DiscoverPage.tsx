/*
 * Shows a heading and an introduction above a billboard whose button opens the store locator. The
 * words are looked up by message id at render time, and the billboard receives them as finished
 * strings, so it needs no localization of its own. TabPage supplies the scrolling and the space at
 * the top. The page keeps no state.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { Billboard } from './Billboard';
import { TabPage } from './TabPage';

export function DiscoverPage() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  return (
    <TabPage testID="discover-page">
      <VStack space="2">
        <Text variant="headingL" accessibilityRole="header">
          {getLocalizedStringById('discoverHeading')}
        </Text>
        <Text variant="bodyMd" color="secondary_1">
          {getLocalizedStringById('discoverBody')}
        </Text>
      </VStack>
      <Billboard
        heading={getLocalizedStringById('discoverBillboardHeading')}
        body={getLocalizedStringById('discoverBillboardBody')}
        buttonLabel={getLocalizedStringById('findRestaurant')}
        onPress={() => navigate(ROUTES.STORE_LOCATOR.ROOT)}
      />
    </TabPage>
  );
}
