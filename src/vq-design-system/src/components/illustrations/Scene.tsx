/*
 * Draws an illustration's shapes as one vector picture and shades those marked as lit. The shading
 * is a half-transparent gradient on a second copy of the shape, so one gradient serves surfaces of
 * different colours.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Stop, type SvgProps } from 'react-native-svg';
import { brandColors } from '@/brand/palette';
import { namePicture } from '@/kit/device/namePicture';
import { Drawn } from '../icons/Drawn';
import { type SceneShape, SHADE } from './sceneShapes';

/** An illustration in the manner of the menu's pictures: no outlines, and light from the upper left. */
export function Scene({ shapes, ...props }: SvgProps & { shapes: readonly SceneShape[] }) {
  // Unique to each mounted scene, so that several on one page don't refer to each other's
  // gradient.
  const light = useId();
  // The copy directly follows its original, so shapes further on still cover both.
  const drawn = shapes.flatMap(({ isLit, ...shape }) =>
    isLit ? [shape, { ...shape, fill: `url(#${light})` }] : [shape],
  );
  return (
    <Svg
      width="100%"
      height="100%"
      fill="none"
      color={brandColors.coffeeBrown}
      {...namePicture(props)}
      {...props}
    >
      <Defs>
        <LinearGradient id={light} x1="0" y1="0" x2="1" y2="0.3">
          <Stop offset="0" stopColor="white" stopOpacity={0.25} />
          <Stop offset="0.45" stopColor="white" stopOpacity={0} />
          <Stop offset="0.5" stopColor={SHADE} stopOpacity={0} />
          <Stop offset="1" stopColor={SHADE} stopOpacity={0.24} />
        </LinearGradient>
      </Defs>
      <Drawn shapes={drawn} />
    </Svg>
  );
}
