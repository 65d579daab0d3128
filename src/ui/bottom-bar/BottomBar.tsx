/*
 * Draws the tab bar with a strip above the selected tab, and decides what a press does. What is
 * highlighted, and whether the bar shows at all, is worked out from the navigator's state on each
 * render. A press is first offered to the navigator's listeners, then logged and sent over the
 * event bus, and only then acted on: the focused tab goes back to its first screen, another one is
 * opened or leads to signing up.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { brandColors } from '@/brand/palette';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import type { MessageId } from '@/core/locale/messageId';
import { ROUTES } from '@/core/navigation/routes';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useAuthContext } from '@/identity/authContext';
import { useInsets } from '@/kit/device/useInsets';
import { type EverydayIconKey, EverydayIcons } from '@/vq-design-system/src/components/icons/everydayIcons';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { HStack, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { useLogElementClick } from '../analytics/useLogElementClick';
import { getActiveTab, isHiddenByScreen } from './tabState';

export interface BottomTab {
  icon: EverydayIconKey;
  name: MessageId;
  route: string;
  testID: string;
  /** A signed-out guest is sent to sign up. */
  requireAuth?: boolean;
}

/**
 * `tabs` must be in the order of the navigator's routes, as the active index comes from `state`
 * but is compared with positions in `tabs`.
 */
interface BottomBarProps extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  tabs: readonly BottomTab[];
  /** Colours of the design system. */
  activeColor: string;
  inactiveColor: string;
  indicatorColor: string;
  backgroundColor: string;
}

/**
 * The negative offset casts the shadow up over the page. Android goes by `elevation`, iOS by the
 * other values.
 */
const upwardShadow = {
  shadowColor: brandColors.coffeeBrown,
  shadowOpacity: 0.12,
  shadowOffset: { width: 0, height: -2 },
  shadowRadius: 2,
  elevation: 30,
};

function useTabPress({ state, navigation }: Pick<BottomBarProps, 'state' | 'navigation'>) {
  const logElementClick = useLogElementClick();
  const { isAuthenticated, loading, setOriginLocation } = useAuthContext();

  return ({ name, route, requireAuth }: BottomTab) => {
    const tab = state.routes.find((candidate) => candidate.name === route);
    // Lets listeners on the tab call `preventDefault`, which below holds back the opening of
    // another tab but not the logging.
    const press = navigation.emit({ type: 'tabPress', target: tab?.key, canPreventDefault: true });
    // Logged before navigating, so that the path is that of the screen on which the tab was
    // pressed.
    logElementClick({ element_name: name.toLowerCase(), element: 'bottom_tab' });
    emitEvent(EventName.BOTTOM_TAB_PRESSED, { route });

    if (tab && tab === state.routes[state.index]) {
      const stack = tab.state;
      // The target aims the action at the tab's own stack. A tab that hasn't been opened has no
      // state yet, and nothing happens.
      if (stack?.type === 'stack') navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
    } else if (!press.defaultPrevented) {
      // Until it is known who the guest is, the tab's own page waits for it.
      if (requireAuth && !isAuthenticated && !loading) {
        // Signing up leads on to the tab.
        setOriginLocation(route);
        navigation.navigate(ROUTES.SIGNUP);
      } else {
        // With `merge` the tab keeps the params it already has.
        navigation.navigate(route, undefined, { merge: true });
      }
    }
  };
}

/** The app's tab bar, in place of the tab navigator's own. */
export function BottomBar({
  tabs,
  activeColor,
  inactiveColor,
  indicatorColor,
  backgroundColor,
  state,
  navigation,
}: BottomBarProps) {
  const { formatMessage } = useIntl();
  const { hideBottomBar } = useUIContext();
  const insets = useInsets();
  const press = useTabPress({ state, navigation });
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (hideBottomBar || isHiddenByScreen(state)) return null;

  const activeTab = getActiveTab(state);
  // In percent: with four tabs each takes 25, so the strip for index 2 starts at 50. For -1 it
  // stays at 0 and turns transparent, which keeps its height so that the tabs don't shift.
  const tabWidth = 100 / tabs.length;
  return (
    <VStack width="full" bg={backgroundColor} shadow="1" style={upwardShadow} pb={`${insets.bottom}px`}>
      <Box
        height="1"
        width={`${tabWidth}%`}
        left={`${tabWidth * Math.max(activeTab, 0)}%`}
        mb="2"
        bg={activeTab < 0 ? 'transparent' : indicatorColor}
      />
      <HStack justifyContent="space-around" accessibilityRole="tablist">
        {tabs.map((tab, index) => {
          const Icon = EverydayIcons[tab.icon];
          const color = index === activeTab ? activeColor : inactiveColor;
          const label = formatMessage({ id: tab.name });
          return (
            <Pressable
              key={tab.route}
              flex={1}
              minHeight="44px"
              pb="2"
              testID={tab.testID}
              accessibilityRole="tab"
              accessibilityLabel={label}
              accessibilityState={{ selected: index === activeTab }}
              onPress={() => press(tab)}
            >
              <VStack alignItems="center" justifyContent="center">
                <Icon variant="small" color={color} />
                <Text variant="labelS" color={color} maxFontSizeMultiplier={1.2}>
                  {label}
                </Text>
              </VStack>
            </Pressable>
          );
        })}
      </HStack>
    </VStack>
  );
}
