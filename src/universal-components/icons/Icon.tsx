import { type ComponentProps, memo } from 'react';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import type { IconVariant } from '../theme/looks/iconLook';
import { glyphs } from './glyphs';
import { svgLibrary } from './svgLibrary';
// Loading these registers their drawings.
import './brandIcons';
import './sharedIcons';

/** Registered drawings that take their size themselves, as glyphs do. */
const svgAsExclusions = ['custom:Jcb'];

export type IconProps = Omit<ComponentProps<typeof kit.Icon>, 'variant'> & {
  /** One of the theme's icons: "next", "visa". */
  variant?: IconVariant | (string & {});
  /** A glyph or a registered drawing: "mi:add", "mci:share", "custom:VqHome". */
  name?: string;
};

const findSource = (prefix: string, glyph: string) =>
  prefix === 'custom' ? svgLibrary.get(glyph) : glyphs.get(`${prefix}:${glyph}`);

function PlainIcon(props: IconProps) {
  const { name, fontFamily: _unused, ...look } = kit.useLookProps('Icon', { ...props }) as IconProps;
  if (!name) return <kit.Icon {...look} />;
  const [prefix, glyph] = name.split(':');
  const Source = findSource(prefix, glyph);
  if (!Source) {
    console.error(`Cannot find icon "${name}" in svgLibrary. You may need to import the icon as a module.`);
    return null;
  }
  if (prefix !== 'custom' || svgAsExclusions.includes(name)) {
    return <kit.Icon {...look} as={Source} name={glyph} title={glyph} />;
  }
  return (
    <kit.Icon {...look} title={glyph}>
      <Source color={look.color} size="full" />
    </kit.Icon>
  );
}

/** An icon by its variant or its name. Lists draw many, so it is drawn again only when its props change. */
export const Icon = addWithConfig(memo(PlainIcon));
