/*
 * Lays out the home page's two cards side by side: financial services or ordering on the left,
 * rewards on the right. Each is a Shortcut, which supplies the frame, the press handling and the
 * optional text, while the widgets choose the route, the picture and the message. ShortcutWidgets
 * works out one ratio from the window and passes it to both, so that they keep the same shape.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import type { Route } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { useAuthContext } from '@/identity/authContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { Box, HStack, Text, Widget } from '@/vq-design-system/src';
import { FinancialPicture, OrderPicture } from '../components/pictures';
import { getWidgetRatio } from '../model/shortcuts';
import { RewardsCounter } from './RewardsCounter';
import { useHasFSAccount } from './useHasFSAccount';

interface WidgetProps {
  /** Width over height. */
  ratio: number;
}

interface ShortcutProps extends WidgetProps {
  label: MessageId;
  /**
   * Undefined leaves the text out altogether, while an empty string keeps it, and its minimum
   * height, in place.
   */
  message?: string;
  eventName: string;
  route: Route;
  testID: string;
  children: ReactNode;
}

/**
 * A narrow card may use more lines for its message, since less fits on each: ratio 0.5 allows 6,
 * ratio 1 allows 3, and 3 is also the least for wide cards.
 */
function Shortcut({ ratio, label, message, eventName, route, testID, children }: ShortcutProps) {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  const logElementClick = useLogElementClick();
  const press = () => {
    // Logged before navigating, while the card's own screen is still the current one.
    logElementClick({ element_name: eventName, element: 'widget' });
    navigate(route);
  };
  return (
    <Box flex={1}>
      <Widget
        label={getLocalizedStringById(label)}
        ratio={ratio}
        p="3"
        testID={getTestID(testID)}
        _container={{ flex: 1, mt: '1', gap: '1' }}
        onPress={press}
      >
        <Box flex={1} alignItems="center" justifyContent="center">
          {children}
        </Box>
        {message !== undefined && (
          <Text
            variant="bodyXs"
            color="secondary_1"
            textAlign="center"
            numberOfLines={Math.max(3, Math.round(3 / ratio))}
            minHeight="5"
          >
            {message}
          </Text>
        )}
      </Widget>
    </Box>
  );
}

/**
 * Leads to the store locator while no restaurant is chosen, and otherwise straight to the menu.
 */
export function OrderWidget({ ratio }: WidgetProps) {
  const { getLocalizedStringById } = useLocalization();
  const { noStoreSelected } = useStoreContext();
  return (
    <Shortcut
      ratio={ratio}
      label="order"
      message={getLocalizedStringById('orderWidgetMessage')}
      eventName="order"
      route={noStoreSelected ? ROUTES.STORE_LOCATOR.ROOT : ROUTES.MENU.MAIN}
      testID="order-widget"
    >
      <OrderPicture />
    </Shortcut>
  );
}

export function FinancialWidget({ ratio }: WidgetProps) {
  const { getLocalizedStringById } = useLocalization();
  const { isAuthenticated } = useAuthContext();
  // The hook stands on the left of && so that it runs on every render; on the right, a signed-out
  // guest would skip it and break React's order of hooks.
  const isCustomer = useHasFSAccount().hasFsAccount && isAuthenticated;
  // Until the account is confirmed the guest is invited, with a picture 58 high. For a customer
  // the text goes and the picture grows to 79 to use the room.
  return (
    <Shortcut
      ratio={ratio}
      label="financialHeader"
      message={isCustomer ? undefined : getLocalizedStringById('financialWidgetMessage')}
      eventName="financial_services"
      route={ROUTES.FS}
      testID="financial-widget"
    >
      <FinancialPicture height={isCustomer ? 79 : 58} />
    </Shortcut>
  );
}

export function RewardsWidget({ ratio }: WidgetProps) {
  // Kept here because the counter works out the sentence but the card around it shows it. The
  // setter has a stable identity, which the counter's effect depends on. The empty start reserves
  // the line, so the card doesn't jump when the text arrives.
  const [description, setDescription] = useState('');
  return (
    <Shortcut
      ratio={ratio}
      label="rewards"
      message={description}
      eventName="rewards"
      route={ROUTES.KELMS_REWARDS.ROOT}
      testID="rewards-widget"
    >
      <RewardsCounter emitDescription={setDescription} />
    </Shortcut>
  );
}

export function ShortcutWidgets() {
  const { width, fontScale } = useWindowDimensions();
  const ratio = getWidgetRatio(width, fontScale);
  const { getCurrentRegion } = useLocalization();
  // Financial services need both the flag and the region CA. The flag's hook comes first, so it's
  // called whatever the region is.
  const hasFinancialServices = useFlag(LaunchDarklyFlag.ENABLE_FS) && getCurrentRegion() === 'CA';
  return (
    <HStack px="4" space="3">
      {hasFinancialServices ? <FinancialWidget ratio={ratio} /> : <OrderWidget ratio={ratio} />}
      <RewardsWidget ratio={ratio} />
    </HStack>
  );
}
