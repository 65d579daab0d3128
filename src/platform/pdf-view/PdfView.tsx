/*
 * Wraps the native PDF renderer. Its page events, counted from 0, drive both callbacks: the first
 * one for a `uri` also announces the load.
 */
import { useRef } from 'react';
import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfViewProps } from './pdfViewProps';

const FILL = { flex: 1, backgroundColor: 'transparent' };

/** Fills its parent with the pages, each fitted to the width. */
export function PdfView({ uri, onLoad, onPageChanged, onError, testID }: PdfViewProps) {
  // The `uri` already announced. As a ref, it can change without another render.
  const loaded = useRef<string>(undefined);
  return (
    <PdfRendererView
      source={uri}
      style={FILL}
      distanceBetweenPages={8}
      testID={testID}
      onPageChange={(page, pageCount) => {
        if (loaded.current !== uri) onLoad?.(pageCount);
        loaded.current = uri;
        onPageChanged?.(page + 1);
      }}
      onError={() => onError(new Error('The PDF could not be drawn'))}
    />
  );
}
