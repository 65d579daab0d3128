import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardRoom } from '@/kit/device/keyboardRoom';
import { useInsets } from '@/kit/device/useInsets';
import { useRevealFocusedField } from '@/ui/layout/useRevealFocusedField';
import { Box, spaces } from '@/vq-design-system/src';
import { CustomSafeAreaView } from './CustomSafeAreaView';

export interface ScreenProps extends PropsWithChildren, Pick<ScrollViewProps, 'refreshControl'> {
  header?: ReactNode;
  /** A `Footer`. It stays in sight, above the keyboard too. */
  footer?: ReactNode;
  /** False for a body that scrolls by itself or fills the screen. */
  scrolls?: boolean;
  /** With "0" the body reaches all four edges. */
  paddingX?: string;
  backgroundColor?: string;
  testID?: string;
}

/** The frame of every screen: safe areas, a body that scrolls, and room for the keyboard. */
export function Screen({
  header,
  footer,
  scrolls = true,
  paddingX = '4',
  backgroundColor = 'base.donutLight',
  refreshControl,
  testID,
  children,
}: ScreenProps) {
  const insets = useInsets();
  const scrollView = useRevealFocusedField();
  const paddingY = paddingX === '0' ? 0 : spaces['4.5'];
  const body = (
    <Box
      {...(scrolls ? { flexGrow: 1 } : { flex: 1 })}
      px={paddingX}
      pt={paddingY}
      pb={paddingY + (footer ? 0 : insets.bottom)}
    >
      {children}
    </Box>
  );
  return (
    <Box flex={1} pl={insets.left} pr={insets.right} backgroundColor={backgroundColor} testID={testID}>
      {header ?? <CustomSafeAreaView bgColor={backgroundColor} />}
      <KeyboardRoom>
        {scrolls ? (
          <ScrollView
            ref={scrollView}
            // So that keys can scroll a screen that has no controls.
            tabIndex={0}
            keyboardShouldPersistTaps="handled"
            refreshControl={refreshControl}
            contentContainerStyle={styles.content}
          >
            {body}
          </ScrollView>
        ) : (
          body
        )}
        {footer}
      </KeyboardRoom>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
