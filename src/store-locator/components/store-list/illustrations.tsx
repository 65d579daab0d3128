/*
 * Draws the pictures for empty store lists in two styles. One component lays a red path over a
 * brown one; the other four exported components each name a scene, which Picture looks up and
 * hands to the shared Scene. The scenes are assembled once at module load, so rendering builds no
 * shapes here. In both styles the caller's props are spread last and can override the size set
 * here.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { brandColors } from '@/brand/palette';
import { area, circle, red } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  bag,
  doughnut,
  lit,
  paperCup,
  placed,
  type SceneShape,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

/** The brown shape, and the red one over it. */
export const illustrationPaths = {
  bag: {
    brown:
      'M43 44V30a17.5 17.5 0 0 1 35 0v14h-6V30a11.5 11.5 0 0 0-23 0v14ZM22 104h77l.4 5a4 4 0 0 1-4 4.3H25.6a4 4 0 0 1-4-4.3Z',
    red: 'M30 38h61a3 3 0 0 1 3 2.8l4.7 60.2H22.3L27 40.8a3 3 0 0 1 3-2.8Zm17 47c18 3 29-7 28-29-20 0-31 10-28 29Z',
  },
  cup: {
    brown: 'M38 8h45a4 4 0 0 1 3.8 2.8L89 18h3a3 3 0 0 1 3 3v7H26v-7a3 3 0 0 1 3-3h3l2.2-7.2A4 4 0 0 1 38 8Z',
    red: 'M31 31h59l-8 77.4a5 5 0 0 1-5 4.6H44a5 5 0 0 1-5-4.6Zm18 51c16 3 25-6 24-25-17 0-27 9-24 25Z',
  },
  heart: {
    brown: 'M66 112C40 93 18 76 18 52a25 25 0 0 1 48-10 25 25 0 0 1 48 10c0 24-22 41-48 60Z',
    red: 'M56 102C30 83 8 66 8 42a25 25 0 0 1 48-10 25 25 0 0 1 48 10c0 24-22 41-48 60Z',
  },
  donut: {
    brown:
      'M76 14.5a13 13 0 0 0 12 16A13 13 0 0 0 102 46a13 13 0 0 0 5 1A48 48 0 1 1 76 14.5ZM60.5 46a14 14 0 1 0 0 28 14 14 0 0 0 0-28Z',
    red: 'M70 21a19 19 0 0 0 12 14 19 19 0 0 0 18 17 40 40 0 1 1-30-31ZM60.5 40a20 20 0 1 0 0 40 20 20 0 0 0 0-40Z',
  },
};

/**
 * The red path comes second and so covers the brown one where they overlap. With the even-odd rule
 * an outline inside another, such as the doughnut's ring, becomes a hole. The red prop is renamed
 * because an import already has that name.
 */
export const Illustration = ({ brown, red: over, ...props }: SvgProps & { brown: string; red: string }) => (
  <Svg aria-hidden width={121} height={120} viewBox="0 0 121 120" {...props}>
    <Path d={brown} fill={brandColors.coffeeBrown} fillRule="evenodd" />
    <Path d={over} fill={brandColors.alwaysRed} fillRule="evenodd" />
  </Svg>
);

/** The colour of the wall behind it. */
const BITE = '#FCE9C2';
const HEART = 'M200 318C132 268 84 226 84 166a62 62 0 0 1 116-28 62 62 0 0 1 116 28c0 60-48 102-116 152z';
/**
 * The scale applies before the shift, so a point at (200, 200) lands at (200, 212): 200 × .8 + 40
 * and 200 × .8 + 52. The backdrop goes first in the list and isn't scaled with the shapes.
 */
const onTheTable = (shapes: readonly SceneShape[]) => [
  ...backdrop,
  ...placed(shapes, 'translate(40 52) scale(.8)'),
];

/**
 * The doughnut's bites are circles in the wall's colour, listed after the doughnut so that they
 * cover it. They pass for gaps only while BITE matches the backdrop.
 */
const scenes = {
  bag: onTheTable(bag),
  cup: onTheTable([shadow(200, 366, 85), ...paperCup]),
  heart: onTheTable([shadow(200, 356, 80), ...placed([lit(red, HEART)], 'translate(0 24)')]),
  doughnut: onTheTable([
    shadow(200, 356, 100),
    ...placed(
      [...doughnut, area(BITE, circle(292, 122, 30)), area(BITE, circle(262, 92, 26))],
      'translate(0 32)',
    ),
  ]),
};

const Picture = ({ name, ...props }: SvgProps & { name: keyof typeof scenes }) => (
  <Scene width={128} height={128} viewBox="0 0 400 400" shapes={scenes[name]} {...props} />
);

export const DonutWithBiteSvg = (props: SvgProps) => <Picture name="doughnut" {...props} />;
export const HeartSimpleSvg = (props: SvgProps) => <Picture name="heart" {...props} />;
export const KelmsBagSvg = (props: SvgProps) => <Picture name="bag" {...props} />;
export const KelmsCupSvg = (props: SvgProps) => <Picture name="cup" {...props} />;
