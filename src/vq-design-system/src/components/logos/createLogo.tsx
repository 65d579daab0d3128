// biome-ignore-all lint/correctness/noComponentHookFactories: each logo is made once, when the map loads

import Svg, { Path, type SvgProps } from 'react-native-svg';
import { namePicture } from '@/kit/device/namePicture';
import type { Theme } from '@/kit/theme/theme';
import { getColor } from '@/kit/theme/tokens';
import { useTheme } from '../../kit';
import type { LogoDrawing } from './logoDrawings';

export interface LogoProps extends Omit<SvgProps, 'color' | 'opacity' | 'children'> {
  /** A colour of the theme. */
  color?: string;
  /** An opacity of the theme. */
  opacity?: string;
  /**
   * Passed to namePicture as the accessibility label, unless an accessibilityLabel is given too,
   * which replaces it.
   */
  alt?: string;
}

/**
 * Makes one component per drawing. The theme colour is set as the svg's color, and the fills pick
 * it up through currentColor.
 */
export function createLogo(name: string, { viewBox, d }: LogoDrawing) {
  function Logo({ height, width, color = 'primary', opacity, ...props }: LogoProps) {
    const theme: Theme = useTheme();
    // A value that is a key of the theme's space scale becomes that entry; others pass unchanged,
    // and undefined stays undefined.
    const toLength = (value: LogoProps['width']) =>
      value === undefined ? value : (theme.space[value] ?? value);
    return (
      <Svg
        viewBox={viewBox}
        fill="currentColor"
        height={toLength(height)}
        width={toLength(width)}
        color={getColor(theme, color)}
        opacity={opacity && theme.opacity[opacity]}
        {...namePicture({ accessibilityLabel: props.alt, ...props })}
        {...props}
      >
        <Path d={d} fill="currentColor" />
      </Svg>
    );
  }
  // Inside, each component is called Logo, so without this React's tools could not tell them
  // apart.
  Logo.displayName = `Svg${name}`;
  return Logo;
}
