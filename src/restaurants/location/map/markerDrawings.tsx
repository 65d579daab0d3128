/*
 * Holds the vector drawings for the map's markers, all built on one wrapper that sets the size and
 * the matching view box. Dots and hearts take a tint, so open and closed stores share a shape and
 * differ in colour. The store pin and the destination pin share one outline and differ in what is
 * drawn inside it.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Mask, Path, type SvgProps } from 'react-native-svg';
import { brandColors } from '@/brand/palette';

const { alwaysRed: RED, donutCreamLight: CREAM, white: WHITE } = brandColors;
const GREY = '#6E6E6E';
const BLUE = '#3780D6';

/**
 * The outline fills a box of 48 by 60: a round head of radius 24 that narrows to a tip at (24,
 * 60). An anchor at the bottom centre relies on that tip.
 */
const PIN = 'M24 0a24 24 0 0 1 24 24c0 9.5-6 16.5-12.5 23L24 60 12.5 47C6 40.5 0 33.5 0 24A24 24 0 0 1 24 0Z';
const HEART = 'M14 20.8c-3.3-2.4-6-4.7-6-7.5a3.2 3.2 0 0 1 6-1.5 3.2 3.2 0 0 1 6 1.5c0 2.8-2.7 5.1-6 7.5Z';

function Drawing({
  size: [width, height],
  ...props
}: SvgProps & { size: [number, number]; children: ReactNode }) {
  // The caller's props come last, so a given width or height replaces the natural one, while the
  // view box keeps the coordinates of the shapes valid.
  return <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" {...props} />;
}

/**
 * A white disc of radius 10 under a tinted one of radius 7 leaves a white ring 3 wide.
 */
const Dot = ({ tint, ...props }: SvgProps & { tint: string }) => (
  <Drawing size={[28, 28]} {...props}>
    <Circle cx={14} cy={14} r={10} fill={WHITE} />
    <Circle cx={14} cy={14} r={7} fill={tint} />
  </Drawing>
);

const Heart = ({ tint, ...props }: SvgProps & { tint: string }) => (
  <Drawing size={[28, 29]} {...props}>
    <Circle cx={14} cy={15} r={10} fill={WHITE} />
    <Path d={HEART} fill={tint} />
  </Drawing>
);

export const UserMarker = (props: SvgProps) => <Dot tint={BLUE} {...props} />;
export const StoreMarker = (props: SvgProps) => <Dot tint={RED} {...props} />;
export const StoreMarkerDisabled = (props: SvgProps) => <Dot tint={GREY} {...props} />;
export const StoreMarkerFavorite = (props: SvgProps) => <Heart tint={RED} {...props} />;
export const StoreMarkerFavClosed = (props: SvgProps) => <Heart tint={GREY} {...props} />;

/**
 * The stroke is centred on the outline, so the mask cuts away its outer half and 2.5 of the 5
 * units remain, inside the pin.
 */
export const StoreActiveMarker = (props: SvgProps) => (
  <Drawing size={[48, 60]} {...props}>
    <Mask id="path-1-inside-1">
      <Path d={PIN} fill={WHITE} />
    </Mask>
    <Path d={PIN} fill={RED} />
    <Path d={PIN} stroke={WHITE} strokeWidth={5} mask="url(#path-1-inside-1)" />
    <Path
      d="M18 12h12l1.2 3H33v3H15v-3h1.8L18 12Zm-1.5 7.5h15L29.6 36a1.5 1.5 0 0 1-1.5 1.3h-8.2a1.5 1.5 0 0 1-1.5-1.3L16.5 19.5Z"
      fill={WHITE}
    />
    <Circle cx={24} cy={27.5} r={3} fill={RED} />
  </Drawing>
);

export const DestinationMarker = (props: SvgProps) => (
  <Drawing size={[48, 60]} {...props}>
    <Path d={PIN} fill={RED} />
    <Path d="M24 11.5 37.5 24H34v11h-7v-8h-6v8h-7V24h-3.5L24 11.5Z" fill={CREAM} />
  </Drawing>
);

/**
 * The disc of radius 27 touches the edges of its box, so this marker has no white ring.
 */
export const DriverMarker = (props: SvgProps) => (
  <Drawing size={[54, 54]} {...props}>
    <Circle cx={27} cy={27} r={27} fill={RED} />
    <Path d="M12 15h11v10H12V15Zm-1 18a6 6 0 0 1 6-6h8v6H11Z" fill={WHITE} />
    <Path
      d="M24 32h6l5-6-2-9h-4m6 9 4 9"
      stroke={WHITE}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={17} cy={36} r={3.5} stroke={WHITE} strokeWidth={2.5} />
    <Circle cx={39} cy={36} r={3.5} stroke={WHITE} strokeWidth={2.5} />
  </Drawing>
);
