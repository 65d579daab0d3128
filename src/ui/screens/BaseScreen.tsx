import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ComponentProps, Fragment, type PropsWithChildren, type ReactNode, use, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Route } from '@/core/navigation/destination';
import { useUIContext } from '@/core/ui-state/uiContext';
import { KeyboardRoom } from '@/kit/device/keyboardRoom';
import { useInsets } from '@/kit/device/useInsets';
import { AnimatedScrollView, Box } from '@/vq-design-system/src';
import { Header } from '@/vq-design-system/src/components/composites/header/Header';
import type { HeaderHandle } from '@/vq-design-system/src/components/composites/header/headerProps';
import { InSheetContext } from '@/vq-design-system/src/components/composites/sheet/inSheetContext';
import { CartButton } from '../header/CartButton';
import { useRevealFocusedField } from '../layout/useRevealFocusedField';
import { BackButton, type ScreenNavigation } from './BackButton';

export interface BaseScreenProps extends PropsWithChildren {
  /** "landing" begins with a large title that makes way as the body scrolls. */
  variant?: 'standard' | 'landing' | 'detail';
  /** Empty where the body begins with its own. */
  title: ReactNode;
  /** Takes the back button's place. */
  leftSlot?: ReactNode;
  /** Without either slot the header shows the cart; an empty element keeps a slot empty. */
  primaryRightSlot?: ReactNode;
  secondaryRightSlot?: ReactNode;
  noBackButton?: boolean;
  /** Where the back button leads, when that isn't the screen before. */
  backArrowRoute?: Route;
  /** For a body that scrolls by itself or fills the screen. */
  noScrollView?: boolean;
  noSafeArea?: boolean;
  /** Draws no ground behind header and body. */
  transparent?: boolean;
  /** Of the box that holds the body. */
  innerContentProps?: ComponentProps<typeof Box>;
  /** Of the header. */
  style?: StyleProp<ViewStyle>;
  /** For the back button, when it isn't the screen's own. */
  navigation?: ScreenNavigation;
}

/** The body begins below this height, because the landing header lies over it. */
const LANDING_HEADER_HEIGHT = 96;

/** Draws the header's colour behind the status bar. */
function StatusBand({ color }: { color?: string }) {
  return <Box height={useInsets().top} bg={color} />;
}

/** What the body keeps clear at the bottom. Inside the tabs the tab bar does that. */
function useBottomRoom() {
  const { bottom } = useInsets();
  const { disableBottomSafeAreaEdge } = useUIContext();
  const isInTabs = use(BottomTabBarHeightContext) !== undefined;
  return isInTabs || disableBottomSafeAreaEdge ? 0 : bottom;
}

/** The shell of nearly every screen: header, safe area, scrolling body, room for the keyboard. */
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
  const insets = useInsets();
  const bottomRoom = useBottomRoom();
  const [header, setHeader] = useState<HeaderHandle | null>(null);
  // A sheet scrolls its content itself and has padding of its own.
  const isInSheet = use(InSheetContext);
  const scrolls = !noScrollView && !isInSheet;
  const scrollView = useRevealFocusedField();
  const Room = isInSheet ? Fragment : KeyboardRoom;

  const backButton = noBackButton ? undefined : <BackButton route={backArrowRoute} navigation={navigation} />;
  const hasRightSlot = primaryRightSlot !== undefined || secondaryRightSlot !== undefined;
  const headerColor = variant === 'detail' ? undefined : 'surface_2';
  const bandColor = StyleSheet.flatten(style)?.backgroundColor ?? headerColor;
  const topRoom = variant === 'landing' ? LANDING_HEADER_HEIGHT : 0;
  const body = (
    <Box flexGrow={1} flexShrink={scrolls ? 0 : 1} pb={noSafeArea ? 0 : bottomRoom} {...innerContentProps}>
      {children}
    </Box>
  );

  return (
    <Box flex={1} mx={isInSheet ? '-4' : '0'} bg={transparent ? undefined : 'surface_1'} testID="base-screen">
      {!noSafeArea && <StatusBand color={transparent || !bandColor ? undefined : String(bandColor)} />}
      <Box flex={1} pl={noSafeArea ? 0 : insets.left} pr={noSafeArea ? 0 : insets.right}>
        <Header
          ref={scrolls ? setHeader : undefined}
          variant={variant}
          title={title}
          leftSlot={leftSlot ?? backButton}
          primaryRightSlot={hasRightSlot ? primaryRightSlot : <CartButton />}
          secondaryRightSlot={secondaryRightSlot}
          transparent={transparent}
          style={style}
        />
        <Room>
          {scrolls ? (
            <AnimatedScrollView
              ref={scrollView}
              // So that keys can scroll a screen that has no controls.
              tabIndex={0}
              keyboardShouldPersistTaps="handled"
              onScroll={header?.scrollHandler}
              scrollEventThrottle={16}
              contentContainerStyle={{ flexGrow: 1, paddingTop: topRoom }}
            >
              {body}
            </AnimatedScrollView>
          ) : (
            <Box flex={1} pt={topRoom}>
              {body}
            </Box>
          )}
        </Room>
      </Box>
    </Box>
  );
}
