/*
 * Stands in for the cart until its content can be shown: a lazily loaded animation, with a title
 * and text under it where the feature layout supplies them. The whole block is a progress bar with
 * a label of its own, so it has a name even when both texts are missing.
 */
import { Suspense } from 'react';
import { useIntl } from 'react-intl';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import Styles from '@/ui/legacy-styles/styles';
import { Center, Header, Text } from '@/universal-components';

/**
 * Loaded as a chunk of its own. The Center around it has a fixed height, so the texts below don't
 * jump when it arrives.
 */
const Animation = lazyWithNullFallback(() => import('./CartLoadingAnimation'));

export function useCartLoadingImage() {
  // The layout may be absent, so the chain ends in undefined instead of throwing. An empty title
  // becomes undefined as well.
  const loader = useFeatureLayout().featureLayout?.loadingGraphics?.cartInitialLoader;
  return { alt: loader?.title?.locale || undefined, text: loader?.text?.locale };
}

export function CartLoading() {
  const { formatMessage } = useIntl();
  const { alt, text } = useCartLoadingImage();
  return (
    <Center
      accessibilityLabel={formatMessage({ id: 'checkForPricing' })}
      flex={1}
      pb="16"
      px="6"
      role="progressbar"
      testID="cart-loading"
    >
      <Center height="$64" testID="cart-loading-graphic" width="50%">
        <Suspense>
          <Animation />
        </Suspense>
      </Center>
      {alt ? (
        <Header color={Styles.color.black} textAlign="center" variant="headerTwo">
          {alt}
        </Header>
      ) : null}
      {text ? (
        <Text color={Styles.color.black} textAlign="center" variant="copyOne" width="80%">
          {text}
        </Text>
      ) : null}
    </Center>
  );
}
