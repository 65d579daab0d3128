/*
 * Draws a PDF into canvases and puts them in a scroll view. A change of `uri` starts the drawing,
 * its result replaces the old pages, and scrolling then reports the page in sight.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { drawPages } from './drawPages.web';
import type { PdfViewProps } from './pdfViewProps';

export function PdfView({ uri, onLoad, onPageChanged, onError, testID }: PdfViewProps) {
  const pages = useRef<HTMLDivElement>(null);
  // As an effect event it sees the latest callbacks, so the effect can depend on `uri` alone and
  // new callbacks don't draw the file again.
  const show = useEffectEvent((canvases: HTMLCanvasElement[]) => {
    pages.current?.replaceChildren(...canvases);
    onLoad?.(canvases.length);
    onPageChanged?.(1);
  });
  const fail = useEffectEvent(onError);

  useEffect(() => {
    // Turns false on a new `uri` or on unmounting, so a slow, outdated drawing can't replace newer
    // pages or report its error.
    let isCurrent = true;
    drawPages(uri).then(
      (canvases) => isCurrent && show(canvases),
      (error) => isCurrent && fail(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const page = useRef(1);
  const followPage: ScrollViewProps['onScroll'] = ({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }) => {
    // The page in the middle counts, because the last page may never reach the top.
    const middle = contentOffset.y + layoutMeasurement.height / 2;
    // With 3 pages in 3000 pixels, scrolled by 1000 in a window of 800, the middle is 1400: 1.4
    // rounds down to 1, which gives page 2.
    const inSight = Math.floor((middle / contentSize.height) * (pages.current?.childElementCount ?? 0)) + 1;
    if (inSight !== page.current) onPageChanged?.(inSight);
    page.current = inSight;
  };

  return (
    <ScrollView onScroll={followPage} scrollEventThrottle={100} tabIndex={0} testID={testID}>
      <div ref={pages} />
    </ScrollView>
  );
}
