import { useEffect, useEffectEvent, useState } from 'react';
import type { SvgProps } from 'react-native-svg';
import noop from '@/core/utils/noop';
import { fetchText } from './fetchText';

interface SvgUriProps extends Omit<SvgProps, 'onLoad' | 'onError'> {
  uri?: string;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
}

/** What reads the style sheets in a drawing is large, so it comes with the first one. */
async function loadDrawing(uri: string) {
  const [text, { SvgCss }] = await Promise.all([fetchText(uri), import('react-native-svg/css')]);
  return { text, SvgCss };
}

type Drawing = Awaited<ReturnType<typeof loadDrawing>>;

/** Draws a remote SVG picture. The further props lie over those of the drawing's root. */
export function SvgUri({ uri, onLoad = noop, onError = noop, ...props }: SvgUriProps) {
  const [drawing, setDrawing] = useState<Drawing>();
  const succeed = useEffectEvent((loaded: Drawing) => {
    setDrawing(loaded);
    onLoad();
  });
  const fail = useEffectEvent((error: unknown) => onError(error));

  useEffect(() => {
    if (!uri) {
      setDrawing(undefined);
      return;
    }
    let isWanted = true;
    loadDrawing(uri).then(
      (loaded) => isWanted && succeed(loaded),
      (error) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return drawing?.text ? <drawing.SvgCss xml={drawing.text} override={props} /> : null;
}
