/*
 * Draws confetti as an SVG whose pieces are worked out from their index alone, without chance, so
 * each render gives the same picture. The containers have the proportions of the drawings they are
 * meant for.
 */
import Svg, { Circle, Rect } from 'react-native-svg';
import { Box } from '@/universal-components';
import { GOLD } from './colors';

const COLORS = [GOLD, '#ffffff', '#f9d3d6', '#bfe3df'];
const WIDTH = 390;

/** Loose pieces down both sides, where they leave the words alone. */
function Confetti({ height, count }: { height: number; count: number }) {
  const pieces = Array.from({ length: count }, (_, index) => {
    // Insets run from 22 to just under 64 of the 390 units, which keeps the middle free. Of 22
    // pieces, number 1 gets 22 + 14 * 1.04, about 36.6 from the left.
    const inset = 22 + ((index * 37) % 23) * (1 + (0.9 * index) / count);
    return { id: index, x: index % 2 ? inset : WIDTH - inset, y: 8 + ((height - 16) * index) / count };
  });
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${height}`} opacity={0.75} aria-hidden>
      {pieces.map(({ id, x, y }) => {
        // The extra step after every four pieces mixes the colours: by index alone, each side
        // would show just two of the four.
        const fill = COLORS[(id + Math.floor(id / 4)) % COLORS.length];
        if (id % 3 === 0) return <Circle key={id} cx={x} cy={y} r={2.5} fill={fill} />;
        return (
          <Rect
            key={id}
            x={x - 5}
            y={y - 2}
            width={10}
            height={4}
            rx={2}
            fill={fill}
            transform={`rotate(${id * 47} ${x} ${y})`}
          />
        );
      })}
    </Svg>
  );
}

export const ConfettiDrawing = () => <Confetti height={273} count={22} />;
export const DefaultConfettiDrawing = () => <Confetti height={468} count={34} />;

/**
 * 390 / 273 is 10 / 7 and 390 / 468 is 5 / 6, so change a drawing's height together with its
 * container's ratio.
 */
export const ConfettiContainer = Box.withConfig({ position: 'absolute', width: 'full', aspectRatio: 10 / 7 });
export const DefaultConfettiContainer = ConfettiContainer.withConfig({ aspectRatio: 5 / 6 });
