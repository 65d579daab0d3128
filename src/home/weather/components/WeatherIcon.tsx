/*
 * Builds the weather pictures from a few shared shapes on a 48 by 48 grid and draws the one that
 * matches an icon key. Sun, moon, cloud, rain, snow and bolt are each defined once, and the table
 * combines them, so a change to one shape shows in every picture that uses it.
 */
import { area, circle, stroke } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import { GOLD, placed, type SceneShape } from '@/vq-design-system/src/components/illustrations/sceneShapes';

const GREY = '#A9B8C2';
const WATER = '#2B7F87';

const sun = [
  stroke(
    '#F0A12C',
    'M24 4v5M24 39v5M4 24h5M39 24h5M10 10l3.500 3.500M34.500 34.500L38 38M10 38l3.500-3.500M34.500 13.500L38 10',
    3,
  ),
  area(GOLD, circle(24, 24, 10)),
];
const moon = [area('#E8B93E', 'M26 7a17 17 0 1 0 15 22A14 14 0 0 1 26 7z')];
const cloud = area(GREY, 'M13 34a8 8 0 0 1-1-16 12 12 0 0 1 23 2 7 7 0 0 1 0 14z');
const rain = stroke(WATER, 'M16 38l-2 5M25 38l-2 5M34 38l-2 5', 3);
/**
 * Three circles joined into one path, so the flakes make a single shape with one colour.
 */
const snow = area('#74B2D9', circle(15, 40, 2.2) + circle(24, 43, 2.2) + circle(33, 40, 2.2));
const bolt = area('#F0A12C', 'M24 27h7l-4 7h4L21 46l2-9h-4z');

/**
 * The cloud comes last so that it covers part of the sky. The sky is scaled first and then moved:
 * the sun's centre goes from (24, 24) to about (32.3, 15.3) and its radius from 10 to 6.8, so it
 * peeks out at the top right.
 */
const behindCloud = (sky: readonly SceneShape[]) => [...placed(sky, 'translate(16 -1) scale(.68)'), cloud];
const [byDay, byNight] = [behindCloud(sun), behindCloud(moon)];

/** The drawing for each of the weather service's icon keys. */
export const ICON_PATHS: Partial<Record<string, readonly SceneShape[]>> = {
  'clear-day': sun,
  'clear-night': moon,
  cloudy: placed([cloud], 'translate(0 3)'),
  fog: [cloud, stroke(GREY, 'M9 39h30M14 44h20', 2.5)],
  'partly-cloudy-day': placed(byDay, 'translate(0 5)'),
  'partly-cloudy-night': placed(byNight, 'translate(0 5)'),
  rain: [cloud, rain],
  'showers-day': [...byDay, rain],
  'showers-night': [...byNight, rain],
  'snow-showers-day': [...byDay, snow],
  'snow-showers-night': [...byNight, snow],
  snow: [cloud, snow],
  'thunder-rain': [cloud, rain, bolt],
  'thunder-showers-day': [...byDay, bolt],
  'thunder-showers-night': [...byNight, bolt],
  wind: [stroke(WATER, 'M5 19h23a6 6 0 1 0-6-6M5 26h32a6 6 0 1 1-6 6M9 33h12', 3)],
};

export function WeatherIcon({ icon, size, alt }: { icon: string; size: number; alt?: string }) {
  // A plain lookup would also find inherited names such as 'constructor', which are no shapes. An
  // unknown key gives undefined, and then nothing is drawn.
  const shapes = Object.hasOwn(ICON_PATHS, icon) ? ICON_PATHS[icon] : undefined;
  return (
    shapes && (
      <Scene width={size} height={size} viewBox="0 0 48 48" shapes={shapes} accessibilityLabel={alt} />
    )
  );
}
