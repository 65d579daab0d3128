import { type PropsWithChildren, useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { isIOS } from '@/core/config/environment';
import { areWords, getTextFromChildren } from '@/ui/links/childrenText';

interface VisuallyHiddenProps extends PropsWithChildren {
  accessibilityLabel?: string;
  /** "alert" has the content read out as soon as it is there. */
  role?: ViewProps['role'];
  /** "polite" waits until the screen reader has finished. */
  'aria-live'?: ViewProps['aria-live'];
}

/** iOS has no live regions: there the app itself says what is new. */
function useAnnouncement(text: string) {
  useEffect(() => {
    if (text && isIOS()) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}

/** Content that only screen readers perceive. */
export function VisuallyHidden({
  accessibilityLabel = '',
  role,
  'aria-live': ownLive,
  children,
}: VisuallyHiddenProps) {
  const live = ownLive ?? (role === 'alert' ? 'assertive' : undefined);
  useAnnouncement(live ? accessibilityLabel || getTextFromChildren(children) : '');
  return (
    <View role={role} aria-live={live} style={styles.hidden}>
      {accessibilityLabel !== '' && <Text>{accessibilityLabel}</Text>}
      {areWords(children) ? <Text>{children}</Text> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Screen readers pass over what has no size or is fully transparent.
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
