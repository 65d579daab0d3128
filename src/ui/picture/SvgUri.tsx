import { useEffect, useEffectEvent, useState } from 'react';
import type { SvgProps } from 'react-native-svg';
import { SvgCss } from 'react-native-svg/css';
import noop from '@/core/utils/noop';
import { fetchText } from './fetchText';

interface SvgUriProps extends Omit<SvgProps, 'onLoad' | 'onError'> {
  uri?: string;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
}

/** Draws a remote SVG picture. The further props lie over those of the drawing's root. */
export function SvgUri({ uri, onLoad = noop, onError = noop, ...props }: SvgUriProps) {
  const [text, setText] = useState<string>();
  const succeed = useEffectEvent((loaded: string) => {
    setText(loaded);
    onLoad();
  });
  const fail = useEffectEvent((error: unknown) => onError(error));

  useEffect(() => {
    if (!uri) {
      setText(undefined);
      return;
    }
    let isWanted = true;
    fetchText(uri).then(
      (loaded) => isWanted && succeed(loaded),
      (error) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return text ? <SvgCss xml={text} override={props} /> : null;
}
