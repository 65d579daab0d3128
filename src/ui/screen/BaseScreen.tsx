/*
 * Lays out a screen as a header and a body, with room for the status bar at the top and a back
 * button unless the caller replaces or drops it. The body sits either in a scroll view or directly
 * in the screen. The header gives out a handle that is kept in state, and the scroll view sends
 * its scroll events to that handle, so the header can respond to scrolling. Where the back button
 * leads depends on the route given and on whether there is a screen to go back to.
 */
import { type GenericNavigation, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ComponentProps, type PropsWithChildren, type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '@/core/navigation/routes';
import { Header } from '@/vq-design-system/src/components/composites/header/Header';
import type { HeaderHandle } from '@/vq-design-system/src/components/composites/header/headerProps';
import { Icons } from '@/vq-design-system/src/components/icons/icons';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { AnimatedScrollView } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';

type Navigation = Pick<GenericNavigation<ParamListBase>, 'navigate' | 'canGoBack' | 'goBack'>;

export interface BaseScreenProps extends PropsWithChildren {
  /**
   * Passed to the header. It also sets the padding above a scrolling body: 96 for "landing", 0 for
   * the others.
   */
  variant?: 'standard' | 'landing' | 'detail';
  title?: ReactNode;
  /** Takes the back button's place. */
  leftSlot?: ReactNode;
  primaryRightSlot?: ReactNode;
  secondaryRightSlot?: ReactNode;
  /**
   * Has no effect on a leftSlot, which is shown either way.
   */
  noBackButton?: boolean;
  /** Where the back button leads, when that isn't the screen before. */
  backArrowRoute?: string;
  /** For a body that scrolls by itself or fills the screen. */
  noScrollView?: boolean;
  /**
   * Leaves out the top inset, the only one applied here.
   */
  noSafeArea?: boolean;
  /** Draws no ground behind header and body. */
  transparent?: boolean;
  /**
   * Spread last onto the box around the children, so these win over its own flex settings.
   */
  innerContentProps?: ComponentProps<typeof Box>;
  /** Of the header. */
  style?: StyleProp<ViewStyle>;
  /** The one that the back button uses, when it isn't the screen's own. */
  navigation?: Navigation;
}

/** The landing header lies over the top of the body. */
const LANDING_HEADER_HEIGHT = 96;

function BackButton({ route, navigation }: { route?: string; navigation?: Navigation }) {
  const { formatMessage } = useIntl();
  // Called even when a navigation is passed in, because hooks must run in the same order on every
  // render.
  const ownNavigation = useNavigation<Navigation>();
  // The methods are taken off their object, so a navigation passed in must not rely on "this".
  const { canGoBack, goBack, navigate } = navigation ?? ownNavigation;
  const press = () => {
    // A given route wins even if there is a screen to go back to. Without a route and without such
    // a screen, as when the app opens right here, the button leads home.
    if (!route && canGoBack()) goBack();
    else navigate(route ?? ROUTES.HOME);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: 'goBack' })}
      hitSlop={12}
      onPress={press}
      testID="back-button"
    >
      <Icons.ArrowLeft />
    </Pressable>
  );
}

/** The shell of nearly every screen: header, safe area, scrolling body. */
export function BaseScreen({
  variant = 'standard',
  title,
  leftSlot,
  primaryRightSlot,
  secondaryRightSlot,
  noBackButton = false,
  backArrowRoute,
  noScrollView = false,
  noSafeArea = false,
  transparent = false,
  innerContentProps,
  style,
  navigation,
  children,
}: BaseScreenProps) {
  const insets = useSafeAreaInsets();
  // State rather than a ref object, because the scroll view needs a new render to get the handler:
  // on the first one the handle is still null and onScroll is undefined. The setter keeps its
  // identity, so the ref isn't detached and attached again on each render.
  const [header, setHeader] = useState<HeaderHandle | null>(null);
  // Stands in for a leftSlot that is null or undefined. To keep the place empty, set noBackButton.
  const backButton = noBackButton ? undefined : <BackButton route={backArrowRoute} navigation={navigation} />;
  // Without a scroll view the body takes exactly the height that is left. Inside one it must be
  // free to grow past the screen, so it only gets flexGrow.
  const body = (
    <Box flexGrow={1} flex={noScrollView ? 1 : undefined} {...innerContentProps}>
      {children}
    </Box>
  );
  // The content container's flexGrow lets a short body still fill the screen. Persisting "handled"
  // taps lets a button in the body react to the first tap while the keyboard is open. The throttle
  // of 16 ms allows about one scroll event per frame at 60 frames a second.
  return (
    <Box
      flex={1}
      bg={transparent ? undefined : 'surface_1'}
      pt={noSafeArea ? undefined : `${insets.top}px`}
      testID="base-screen"
    >
      <Box flex={1}>
        <Header
          ref={setHeader}
          variant={variant}
          title={title}
          leftSlot={leftSlot ?? backButton}
          primaryRightSlot={primaryRightSlot}
          secondaryRightSlot={secondaryRightSlot}
          transparent={transparent}
          style={style}
        />
        {noScrollView ? (
          body
        ) : (
          <AnimatedScrollView
            contentContainerStyle={{
              flexGrow: 1,
              paddingTop: variant === 'landing' ? LANDING_HEADER_HEIGHT : 0,
            }}
            keyboardShouldPersistTaps="handled"
            onScroll={header?.scrollHandler}
            scrollEventThrottle={16}
          >
            {body}
          </AnimatedScrollView>
        )}
      </Box>
    </Box>
  );
}
