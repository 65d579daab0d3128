import { useId } from 'react';
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import type { Shape } from './drawing';

interface DrawnProps {
  shapes: readonly Shape[];
  /** The area outside of which nothing shows. */
  clip?: { width: number; height: number };
}

/** The shapes of one drawing, to stand inside its vector root. */
export function Drawn({ shapes, clip }: DrawnProps) {
  const id = useId();
  const drawn = shapes.map((shape, index) =>
    'd' in shape ? <Path key={index} {...shape} /> : <Rect key={index} {...shape} />,
  );
  if (!clip) return drawn;
  return (
    <>
      <G clipPath={`url(#${id})`}>{drawn}</G>
      <Defs>
        <ClipPath id={id}>
          <Rect {...clip} />
        </ClipPath>
      </Defs>
    </>
  );
}
