/**
 * The hand that all pictures are drawn with. Everything stands in a square of 400 by 400, lit from the upper
 * left: `solid` gives a flat shape its light and shade.
 */

export const BRAND = { red: '#c8102e', brown: '#3f2021', cream: '#f9f5ee' };

export const DEFS = `<defs>
<linearGradient id="light" x1="0" y1="0" x2="1" y2="1">
<stop offset="0" stop-color="#fff" stop-opacity=".38"/><stop offset=".42" stop-color="#fff" stop-opacity="0"/>
<stop offset=".55" stop-color="#4a1a08" stop-opacity="0"/><stop offset="1" stop-color="#4a1a08" stop-opacity=".3"/>
</linearGradient>
<linearGradient id="round" x1="0" y1="0" x2="1" y2="0">
<stop offset="0" stop-color="#4a1a08" stop-opacity=".1"/><stop offset=".22" stop-color="#fff" stop-opacity=".3"/>
<stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#4a1a08" stop-opacity=".28"/>
</linearGradient>
<radialGradient id="ground"><stop offset="0" stop-color="#4a1a08" stop-opacity=".34"/>
<stop offset=".6" stop-color="#4a1a08" stop-opacity=".16"/><stop offset="1" stop-color="#4a1a08" stop-opacity="0"/>
</radialGradient></defs>`;

type Paint = string;

/** Any outline with light and shade across it. */
export const solid = (d: string, fill: Paint) =>
  `<path d="${d}" fill="${fill}"/><path d="${d}" fill="url(#light)"/>`;

/** The same for things that are round like a cup. */
export const turned = (d: string, fill: Paint) =>
  `<path d="${d}" fill="${fill}"/><path d="${d}" fill="url(#round)"/>`;

export const flat = (d: string, fill: Paint, opacity = 1) =>
  `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;

export const line = (d: string, stroke: Paint, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;

/** The outline of an ellipse. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0z`;

/** The outline of a box with round corners. */
export const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

export const shadow = (x: number, y: number, rx: number, ry = rx * 0.16) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#ground)"/>`;

export const place = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn} 200 200)">${drawing}</g>`;

let clips = 0;
/** Shows a drawing only inside an outline. */
export function inside(d: string, drawing: string): string {
  clips += 1;
  return `<clipPath id="clip${clips}"><path d="${d}"/></clipPath><g clip-path="url(#clip${clips})">${drawing}</g>`;
}

/** Numbers that look random and are the same each time. */
export function dice(seed: number) {
  let state = seed * 7919 + 17;
  return (from = 0, to = 1) => {
    state = (state * 48271) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}

interface Spot {
  x: number;
  y: number;
  turn: number;
  /** Goes round the list of colours or kinds. */
  place: number;
}

/** Evenly loose spots on an oval, or on a ring when there is a hole. */
export function scatter(
  seed: number,
  count: number,
  { x, y, rx, ry = rx, hole = 0 }: { x: number; y: number; rx: number; ry?: number; hole?: number },
): Spot[] {
  const roll = dice(seed);
  const golden = Math.PI * (3 - Math.sqrt(5));
  return Array.from({ length: count }, (_, index) => {
    const distance = Math.sqrt(hole ** 2 + (1 - hole ** 2) * ((index + 0.5) / count));
    const angle = index * golden + roll(-0.35, 0.35);
    return {
      x: x + Math.cos(angle) * distance * rx,
      y: y + Math.sin(angle) * distance * ry,
      turn: roll(0, 180),
      place: index,
    };
  });
}

export const at = ({ x, y, turn }: Pick<Spot, 'x' | 'y' | 'turn'>, drawing: string) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})">${drawing}</g>`;

export const pick = <Value>(values: readonly Value[], index: number): Value =>
  values[index % values.length] as Value;

export const steam = (x: number, y: number) =>
  [-26, 0, 26]
    .map(
      (shift, index) =>
        line(
          `M${x + shift} ${y}c-12 -14 12 -24 0 -40c-9 -13 7 -20 2 -32`,
          '#ffffff',
          7,
          index === 1 ? 0.75 : 0.55,
        ) + line(`M${x + shift} ${y}c-12 -14 12 -24 0 -40c-9 -13 7 -20 2 -32`, '#d9c7b6', 3, 0.5),
    )
    .join('');
