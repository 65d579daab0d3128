/*
 * Frames a cart page with the shared header and gives it room to fill. Its Suspense boundary lies
 * inside the frame, so the header stays visible while a lazy page loads.
 */
import { type ComponentType, createElement, Suspense } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { useMobileHeaderBackButton, useMobileHeaderComponent } from '@/ui/header/mobileHeaderNavContext';
import type { ScreenNavigation } from '@/ui/screens/BackButton';
import { OrderBaseScreen } from '@/ui/screens/OrderBaseScreen';
import { Box } from '@/vq-design-system/src';

interface CartScreenProps {
  titleId: MessageId;
  navigation?: ScreenNavigation;
  /**
   * Rendered without props, so a page must take all it needs from contexts and hooks.
   */
  Component: ComponentType;
}

export function CartScreen({ titleId, navigation, Component }: CartScreenProps) {
  const { formatMessage } = useIntl();
  // A back button or header set through the context wins over the defaults, here the base screen's
  // own left slot and the translated title.
  const BackButton = useMobileHeaderBackButton();
  const HeaderContent = useMobileHeaderComponent();
  return (
    <OrderBaseScreen
      leftSlot={BackButton ? createElement(BackButton) : undefined}
      navigation={navigation}
      title={HeaderContent ? createElement(HeaderContent) : formatMessage({ id: titleId })}
    >
      <Box flex={1}>
        <Suspense>
          <Component />
        </Suspense>
      </Box>
    </OrderBaseScreen>
  );
}
