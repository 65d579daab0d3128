import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { wordsOf } from '@/kit/childrenText';
import { Announcement } from '@/kit/device/announced';

interface VisuallyHiddenProps extends PropsWithChildren {
  accessibilityLabel?: string;
  /** "alert" has the content read out as soon as it is there. */
  role?: ViewProps['role'];
  /** "polite" waits until the screen reader has finished. */
  'aria-live'?: ViewProps['aria-live'];
}

/** Content that only screen readers perceive. */
export function VisuallyHidden({
  accessibilityLabel = '',
  role,
  'aria-live': ownLive,
  children,
}: VisuallyHiddenProps) {
  const live = ownLive ?? (role === 'alert' ? 'assertive' : undefined);
  return (
    <View role={role} aria-live={live} style={styles.hidden}>
      {live && <Announcement>{accessibilityLabel || children}</Announcement>}
      {accessibilityLabel !== '' && <Text>{accessibilityLabel}</Text>}
      {wordsOf(children) !== undefined ? <Text>{children}</Text> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Screen readers pass over what has no size or is fully transparent.
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
