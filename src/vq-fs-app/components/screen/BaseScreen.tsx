/*
 * Assembles a whole screen from a title bar, a body and an optional footer, and hands all three to
 * `Screen`. Props that aren't picked out by name flow through `bar` to the title bar. The close
 * button either runs `close` at once or opens the confirmation sheet, which gets the same `close`
 * as its `onExit`, so both ways end alike.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import type { NavigationTarget } from '../../navigation/routes';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { CTAButton } from '../controls/CTAButton';
import { PressableIcon } from '../controls/PressableIcon';
import { getTestID } from '../getTestID';
import { Footer } from './Footer';
import { BackArrow } from './Header';
import { Screen } from './Screen';
import { TitleBar, type TitleBarProps } from './TitleBar';
import { useExitConfirmationSheet } from './useExitConfirmationSheet';

export interface BaseScreenProps
  extends PropsWithChildren,
    Pick<
      TitleBarProps,
      'variant' | 'title' | 'primaryRightSlot' | 'secondaryRightSlot' | 'shadow' | 'testID'
    > {
  noBackButton?: boolean;
  onBackPressed?: () => void;
  /** Shows the close button, unless `primaryRightSlot` takes its place. */
  rightSlotDefaultClose?: boolean;
  /** Asks before closing. */
  closeExitConfirmation?: boolean;
  /**
   * With `false`, closing does nothing beyond calling `onPressClose`.
   */
  shouldNavigateOnClose?: boolean;
  /** Without it, closing leads home. */
  onCloseNavigate?: NavigationTarget['route'];
  /**
   * Used only together with `onCloseNavigate`; the way home sends its own parameters.
   */
  onCloseNavigateParams?: object;
  onPressClose?: () => void;
  /**
   * True by default, so the other footer props have no effect until this is `false`.
   */
  noFooter?: boolean;
  footerButtonText?: string;
  onFooterButtonPress?: () => void;
  disableFooterButton?: boolean;
  isLoading?: boolean;
  /** Stands in the footer in place of its button. */
  customizedFooter?: ReactNode;
  noScrollView?: boolean;
  /**
   * The body scrolls only if this is true and `noScrollView` is false, so either prop alone can
   * stop it.
   */
  shouldScroll?: boolean;
  bodyBackgroundColor?: string;
  headerBackgroundColor?: string;
  /** With it the body is padded above and below too. */
  paddingX?: string;
}

/** A `Screen` with back and close buttons and one main button. */
export function BaseScreen({
  children,
  primaryRightSlot,
  noBackButton = false,
  onBackPressed,
  rightSlotDefaultClose = true,
  closeExitConfirmation = true,
  shouldNavigateOnClose = true,
  onCloseNavigate,
  onCloseNavigateParams,
  onPressClose,
  noFooter = true,
  footerButtonText,
  onFooterButtonPress,
  disableFooterButton = false,
  isLoading = false,
  customizedFooter,
  noScrollView = false,
  shouldScroll = true,
  bodyBackgroundColor,
  headerBackgroundColor,
  paddingX = '0',
  testID,
  ...bar
}: BaseScreenProps) {
  const navigation = useFsNavigation();
  const close = () => {
    // Runs before any navigation, and also when none follows.
    onPressClose?.();
    if (!shouldNavigateOnClose) return;
    if (onCloseNavigate) navigateTo(navigation, { route: onCloseNavigate, params: onCloseNavigateParams });
    else navigation.navigate('home', { isRefresh: true });
  };
  // Set up even when `closeExitConfirmation` is false, since a hook can't be called conditionally.
  const exitSheet = useExitConfirmationSheet({ onExit: close });

  const closeButton = rightSlotDefaultClose && (
    <PressableIcon
      variant="Close"
      testID={getTestID('close-button')}
      onPress={closeExitConfirmation ? exitSheet.open : close}
    />
  );
  // `bar` is spread first, so the background and slots set after it win. With `||` in place of
  // `??`, a `primaryRightSlot` of `false`, as a failed condition gives, still makes way for the
  // close button.
  const header = (
    <TitleBar
      {...bar}
      backgroundColor={headerBackgroundColor}
      leftSlot={!noBackButton && <BackArrow onPress={onBackPressed} />}
      primaryRightSlot={primaryRightSlot || closeButton}
    />
  );
  // A custom footer replaces the button but stays inside the same bar; `null` counts as not given,
  // so the button returns.
  const footer = !noFooter && (
    <Footer>
      {customizedFooter ?? (
        <CTAButton
          label={footerButtonText}
          isDisabled={disableFooterButton}
          isLoading={isLoading}
          testID={getTestID('cta-button')}
          onPress={() => onFooterButtonPress?.()}
        />
      )}
    </Footer>
  );
  return (
    <Screen
      header={header}
      footer={footer}
      scrolls={shouldScroll && !noScrollView}
      paddingX={paddingX}
      backgroundColor={bodyBackgroundColor}
      testID={testID}
    >
      {children}
    </Screen>
  );
}
