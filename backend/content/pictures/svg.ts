/** Shapes for all pictures, on a grid of 400 by 400 with light from the upper left: `solid` shades a flat shape. */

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
  return `<clipPath id="clip${clips}"><path clip-rule="evenodd" d="${d}"/></clipPath><g clip-path="url(#clip${clips})">${drawing}</g>`;
}

/** Lets what lies behind a drawing show through a hole in it. */
export const pierced = (hole: string, drawing: string) =>
  inside(`M-400 -400h1200v1200h-1200z${hole}`, drawing);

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
  [-28, 0, 28].map((shift) => line(`M${x + shift} ${y}c-12 -14 12 -24 0 -40`, '#d9c7b6', 7, 0.7)).join('');

/** The same coffee leaf as the app's, 19.6 high in the middle of a grid of 24 by 24. */
export const EMBLEM =
  'M6.7 18.86C10.52 20.34 14.78 18.7 17.05 15C19.56 11 17.46 6.37 20.09 2.2C16.42 3.56 11.38 2.37 7.3 6.64C4.21 9.95 3.53 14.64 5.7 18.07Q4.61 19.46 4.1 20.92C3.84 21.72 5.01 22.14 5.3 21.37Q5.74 20.09 6.7 18.86zM7.09 17.41Q7.51 17.75 7.75 17.44L8.57 16.34Q12.44 16.8 14.91 15.2Q12.17 15.74 9.24 15.43L10.97 13.11Q14.62 13.51 16.96 11.94Q14.39 12.51 11.65 12.21L13.31 9.97Q15.61 9.94 17.26 8.7Q15.53 9.27 13.99 9.07L16.85 5.15L13.52 8.7Q12.95 7.25 13.09 5.44Q12.28 7.33 12.8 9.57L11.03 11.73Q10.08 9.14 10.01 6.51Q9.06 9.16 10.32 12.6L8.49 14.84Q7.48 12.07 7.34 9.28Q6.39 12.07 7.77 15.71L6.9 16.77Q6.66 17.08 7.09 17.41z';

/** The chain's emblem about a point. */
export function emblem(x: number, y: number, height: number, colour: Paint): string {
  const scale = height / 19.6;
  return `<path fill-rule="evenodd" d="${EMBLEM}" fill="${colour}" transform="translate(${x - 12 * scale} ${y - 12 * scale}) scale(${scale})"/>`;
}
