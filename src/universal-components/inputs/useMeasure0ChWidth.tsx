import { useState } from 'react';
import { Text, View } from '../components';

/** The width of one digit, and an element that measures it: draw that until there is none. */
export function useMeasure0ChWidth() {
  const [width, setWidth] = useState(0);
  const measure =
    width === 0 ? (
      <View
        position="absolute"
        opacity={0}
        aria-hidden
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Text fontVariant={['tabular-nums']}>0</Text>
      </View>
    ) : undefined;
  return [width, measure] as const;
}
