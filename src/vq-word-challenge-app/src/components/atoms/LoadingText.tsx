/*
 * Puts three dots after its children and lets them appear one by one for as long as it is mounted.
 */
import { useState } from 'react';
import { StyleSheet, type TextProps, View, type ViewProps } from 'react-native';
import { useInterval } from '@/core/utils/useInterval';
import { BaseColour } from '../../layout/colours';
import { font, ResponsiveText } from './ResponsiveText';

const DOTS = [1, 2, 3];

export function LoadingText({
  children,
  dotStyle,
  style,
  ...row
}: ViewProps & { dotStyle?: TextProps['style'] }) {
  // Runs 0, 1, 2, 3 and back to 0, a step every 500 ms, so for one beat no dot shows. Hidden dots
  // only lose their opacity, which keeps the row's width steady.
  const [shown, setShown] = useState(0);
  useInterval(() => setShown((count) => (count + 1) % (DOTS.length + 1)), 500);
  return (
    <View {...row} style={[styles.row, style]}>
      {children}
      {DOTS.map((dot) => (
        <ResponsiveText
          key={dot}
          aria-hidden
          style={[{ opacity: dot <= shown ? 1 : 0 }, dotStyle, styles.dot]}
        >
          .
        </ResponsiveText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: font('SofiaProBold', 'h4', BaseColour.FRESH_WHITE),
});
