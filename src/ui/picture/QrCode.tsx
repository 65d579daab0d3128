import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';

/** Black on whatever lies behind it, which must be light. */
export function QrCode({ text, size }: { text: string; size: number }) {
  const { data, size: side } = encode(text, { border: 2 });
  const modules = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
      <Path d={modules.join('')} fill="#000" />
    </Svg>
  );
}
