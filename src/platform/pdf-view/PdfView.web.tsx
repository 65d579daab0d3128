import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { drawPages } from './drawPages.web';
import type { PdfViewProps } from './pdfViewProps';

export function PdfView({ uri, onLoad, onError, testID }: PdfViewProps) {
  const pages = useRef<HTMLDivElement>(null);
  const show = useEffectEvent((canvases: HTMLCanvasElement[]) => {
    pages.current?.replaceChildren(...canvases);
    onLoad?.(canvases.length);
  });
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isCurrent = true;
    drawPages(uri).then(
      (canvases) => isCurrent && show(canvases),
      (error) => isCurrent && fail(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return (
    <ScrollView tabIndex={0} testID={testID}>
      <div ref={pages} />
    </ScrollView>
  );
}
