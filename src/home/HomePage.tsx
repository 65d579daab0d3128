/*
 * Draws the greeting with the first render and fetches the bar and the body afterwards, once
 * whenFirstPageStands has resolved. Each of the two has its own Suspense boundary, so neither
 * holds back the greeting while it loads.
 */
import { Suspense } from 'react';
import { useWindowDimensions } from 'react-native';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { HStack, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Greeting } from './components/Greeting';
import { ROW_HEIGHT } from './model/quickActions';
import { getWidgetRatio } from './model/shortcuts';
import { TabPage } from './TabPage';

// The greeting is drawn at once. Everything else loads later, into space that is kept free for it.
const loadParts = () => whenFirstPageStands().then(() => import('./homeParts'));
/**
 * Both parts come from the same module, which the module system loads only once although each part
 * calls the loader.
 */
const HomeBar = lazyScreen(loadParts, 'HomeBar');
const HomeBody = lazyScreen(loadParts, 'HomeBody');

function BodyPlaceholder() {
  const { width, fontScale } = useWindowDimensions();
  const aspectRatio = getWidgetRatio(width, fontScale);
  return (
    <VStack px="4" space="4" testID="home-placeholder">
      <Box width="55%" height="36px" my="1" borderRadius="full" bg="skeleton" />
      <Box width="87%" height={ROW_HEIGHT} mt="-2" borderRadius="md" bg="skeleton" />
      <HStack space="3">
        <Box flex={1} aspectRatio={aspectRatio} borderRadius="md" bg="skeleton" />
        <Box flex={1} aspectRatio={aspectRatio} borderRadius="md" bg="skeleton" />
      </HStack>
    </VStack>
  );
}

/**
 * The bar's box has a fixed height, so its Suspense needs no fallback: the greeting below doesn't
 * move when the bar arrives.
 */
export const HomePage = () => (
  <TabPage testID="home-page">
    <Box height="6" px="4">
      <Suspense>
        <HomeBar />
      </Suspense>
    </Box>
    <Box px="4" pt="2" pb="4">
      <Greeting />
    </Box>
    <Suspense fallback={<BodyPlaceholder />}>
      <HomeBody />
    </Suspense>
  </TabPage>
);
