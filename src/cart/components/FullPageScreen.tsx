/*
 * Lays out a scrolling page with an optional header that holds a heading and a close button.
 * Header props are merged with the overrides first, and the result decides whether a header is
 * drawn at all. On a mobile breakpoint that header is sent to the shell's slot, otherwise it sits
 * inline above the content. The page keeps its own scroll ref and hands callers a narrow handle to
 * it.
 */
import {
  type ComponentProps,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useImperativeHandle,
} from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Destination } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import { portalToReplaceHeader } from '@/ui/header/portalToHeader';
import { useRevealFocusedField } from '@/ui/layout/useRevealFocusedField';
import Styles from '@/ui/legacy-styles/styles';
import { CloseButton } from '@/ui/modal/CloseButton';
import type { ScrollableView } from '@/ui/scroll/scrollContext';
import { Box, Center, Header, type IconProps, ScrollView } from '@/universal-components';

const IS_INVERTED = true;

interface HeaderProps {
  heading?: string;
  closeHref?: Destination;
  /** Runs instead of going back. */
  onClose?: (event: GestureResponderEvent) => void;
  disableClose?: boolean;
  /**
   * Falls back to 'cancel' when it is left undefined.
   */
  closeIcon?: IconProps['variant'];
  /**
   * Matters only without onClose and closeHref, since going back is the last choice.
   */
  skipGoBackOnClose?: boolean;
}

export function FullPageScreenHeader({
  heading,
  closeHref,
  onClose,
  disableClose,
  closeIcon = 'cancel',
  skipGoBackOnClose,
}: HeaderProps) {
  const { navigate, goBack } = useNavigation();
  // The first match wins: with both onClose and closeHref set, onClose runs and no navigation
  // happens here. With neither, the button goes back, or does nothing if skipGoBackOnClose is set.
  const close = (event: GestureResponderEvent) => {
    if (onClose) onClose(event);
    else if (closeHref) navigate(closeHref);
    else if (!skipGoBackOnClose) goBack();
  };
  return (
    <Center bg={Styles.color.primary} minHeight={Styles.layout.checkoutHeaderHeight} px="12" width="full">
      <Header
        color={Styles.color.white}
        fontWeight="normal"
        m="0"
        maxFontSizeMultiplier={1.1}
        textAlign="center"
        textTransform="none"
        variant="headerOne"
      >
        {heading}
      </Header>
      {!disableClose && (
        <Box left="2" position="absolute">
          <CloseButton icon={closeIcon} inverted={IS_INVERTED} onPress={close} />
        </Box>
      )}
    </Center>
  );
}

const HeaderInSlot = portalToReplaceHeader(FullPageScreenHeader);

/**
 * The two branches are different component types, so crossing the breakpoint remounts the header.
 */
export const PortaledHeader = (props: HeaderProps) =>
  useIsMobileBp() ? <HeaderInSlot {...props} /> : <FullPageScreenHeader {...props} />;

interface FullPageScreenProps extends HeaderProps, PropsWithChildren {
  /** Stays in place over what scrolls. */
  headerBottom?: ReactNode;
  testID?: string;
  /**
   * Both parts are spread last and so beat the page's own props, even where a key is present but
   * undefined.
   */
  styleOverrides?: { header?: HeaderProps; scrollView?: ComponentProps<typeof ScrollView> };
  cartFullPageScreenRef?: Ref<ScrollableView>;
}

/** A scrolling page. Without a heading and a close button it leaves the header to the shell around it. */
export function FullPageScreen({
  headerBottom,
  testID,
  styleOverrides,
  cartFullPageScreenRef,
  children,
  ...props
}: FullPageScreenProps) {
  const scrollView = useRevealFocusedField();
  // The inner ref is already taken by the focused-field hook, so callers get an object with just
  // scrollTo. It reads the current view at call time and does nothing while no view is mounted.
  useImperativeHandle(
    cartFullPageScreenRef,
    () => ({ scrollTo: (target) => scrollView.current?.scrollTo(target) }),
    [scrollView],
  );
  const header = { ...props, ...styleOverrides?.header };
  return (
    <>
      {(header.heading || !header.disableClose) && <PortaledHeader {...header} />}
      <Box bg="token.background-default" flex={1}>
        {headerBottom}
        <ScrollView
          flex={1}
          keyboardShouldPersistTaps="handled"
          ref={scrollView}
          testID={testID}
          {...styleOverrides?.scrollView}
        >
          {children}
        </ScrollView>
      </Box>
    </>
  );
}
