import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { brandColors, daylight } from '@/brand/palette';

const { alwaysRed, alwaysRedDark, donutCream, white } = brandColors;
const cup = 'M18 62h64l-7.2 88a9 9 0 0 1-9 8.3H34.200a9 9 0 0 1-9-8.300z';
const star = 'm0-8 2.4 5 5.4.700-4 3.8 1 5.500L0 4.3-4.8 7l1-5.5-4-3.8 5.4-.700z';

/** A cup that brings points. */
export const JoinNowPicture = () => (
  <Svg viewBox="0 0 100 163" width="100%" height="100%">
    <Path
      d="M40 40c-6-7 6-11 0-19M60 40c-6-7 6-11 0-19"
      stroke={donutCream}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Path d={cup} fill={white} stroke={daylight.ink.hairline} strokeWidth={1.5} />
    <Path d="M20.5 84h59l-3.7 46H24.200z" fill={alwaysRed} />
    <Path d="M71 84h8.500l-3.7 46H67z" fill={alwaysRedDark} />
    <G stroke={white} strokeWidth={2.6} strokeLinecap="round" fill="none">
      <Path d="M35 113h30M41 108a9 9 0 0 1 18 0M50 92v-2M39.5 96.500l-1.5-1.500M60.5 96.500l1.5-1.5" />
    </G>
    <Rect x={13} y={52} width={74} height={12} rx={4} fill={donutCream} />
    <Rect x={19} y={45} width={62} height={9} rx={4} fill={donutCream} />
    <Circle cx={80} cy={28} r={15} fill={daylight.warning} />
    <Path d={star} transform="translate(80 28)" fill={white} />
    <Circle cx={17} cy={31} r={8} fill={daylight.warning} />
    <Path d={star} transform="translate(17 31) scale(.55)" fill={white} />
  </Svg>
);
