/*
 * Draws a decorative coin that is hidden from screen readers; the even-odd rule leaves the star
 * open, and the fill colour goes to the path, not to the Svg.
 */
import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

/** A coin with a star cut out of it. */
const COIN =
  'M8 0a8 8 0 1 0 0 16A8 8 0 0 0 8 0Zm0 3.2 1.45 3.05 3.3.43-2.42 2.3.61 3.3L8 10.68l-2.94 1.6.61-3.3-2.42-2.3 3.3-.43Z';

export function LoyaltyPointsIcon({
  width = '20px',
  height = '20px',
  fill = '#FFAA00',
  ...props
}: ComponentProps<typeof Svg>) {
  return (
    <Svg aria-hidden height={height} viewBox="0 0 16 16" width={width} {...props}>
      <Path d={COIN} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}
