/*
 * Wraps a form so that the keyboard doesn't hide its fields, in one of two ways. With withScroll
 * the content sits in a scroll view that follows the focused field; without it the whole view is
 * shifted.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { getDefaultHeaderHeight, HeaderHeightContext } from '@react-navigation/elements';
import { type PropsWithChildren, use } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/config/environment';
import { KeyboardAvoidingView } from '@/universal-components';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

function useHeaderHeight() {
  const frame = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  // Outside a screen with a header the context has no value, and `||` replaces a height of 0 too,
  // so the default height is used in both cases.
  return use(HeaderHeightContext) || getDefaultHeaderHeight(frame, false, top);
}

/** Keeps the focused field above the on-screen keyboard. */
export function KeyboardAwareView({
  children,
  withScroll = false,
}: PropsWithChildren<{ withScroll?: boolean }>) {
  const headerHeight = useHeaderHeight();
  // The context is undefined outside a bottom tab navigator, where there is no bar to allow for.
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  if (withScroll) {
    // The header's height serves as the gap kept free beneath the focused field.
    return <KeyboardAwareScrollView extraScrollHeight={headerHeight}>{children}</KeyboardAwareScrollView>;
  }
  return (
    <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={isIOS() ? 0 : tabBarHeight}>
      {children}
    </KeyboardAvoidingView>
  );
}
