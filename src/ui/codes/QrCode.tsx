import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyWithNullFallback } from '../lazy/lazyWithFallback';
import type { QrCodeDrawingProps } from './QrCodeDrawing';

const loadDrawing = () => import('./QrCodeDrawing');

const Drawing = lazyWithNullFallback(async () => ({ default: (await loadDrawing()).QrCodeDrawing }));

/**
 * Call this early if the code may be needed without a connection. If loading fails, it is tried again with the first
 * code.
 */
export const preloadQrCode = () => loadDrawing().catch(() => undefined);

interface QrCodeProps extends QrCodeDrawingProps {
  accessibilityLabel: string;
  testID?: string;
}

/** Black on white, also by night, so that scanners can read it. The encoder is loaded with the first code. */
export function QrCode({ accessibilityLabel, testID, ...drawing }: QrCodeProps) {
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessible
      role="img"
      style={{ width: drawing.size, height: drawing.size }}
      testID={testID}
    >
      <Suspense>
        <Drawing {...drawing} />
      </Suspense>
    </View>
  );
}
