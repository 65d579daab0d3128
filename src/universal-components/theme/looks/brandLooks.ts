/*
 * Sets the text styles, logo sizes and icon alias of one brand, and gathers them in a map keyed by
 * component name. Headings share their role, weight and margin through `heading`, while most font
 * sizes come in pairs that change with the screen width.
 */
import type { ComponentLook, ComponentLooks } from '@/kit/theme/theme';

const heading = (level: string) => ({
  accessibilityRole: 'header',
  accessibilityLevel: level,
  fontFamily: 'heading',
  fontWeight: 700,
  marginBottom: '3',
});

/**
 * `steps(24, 30)` gives `{ base: 24, lg: 30 }`: 24 holds for all widths until `lg` takes over.
 */
const steps = (upToMd: number, fromLg: number) => ({ base: upToMd, lg: fromLg });

const TextLook = {
  baseStyle: { color: 'token.text-default', fontWeight: 400 },
  variants: {
    hero: { ...heading('1'), fontSize: steps(32, 56), lineHeight: steps(36, 56) },
    headerOne: { ...heading('1'), fontSize: steps(24, 30), lineHeight: steps(28, 32) },
    headerTwo: { ...heading('2'), fontSize: steps(18, 24), lineHeight: steps(24, 28) },
    headerThree: { ...heading('3'), fontSize: steps(16, 18), lineHeight: 20 },
    headerFour: { ...heading('4'), fontSize: 13, lineHeight: 16 },
    copyOne: { fontFamily: 'body', fontSize: steps(15, 16), lineHeight: steps(20, 24) },
    copyTwo: { fontFamily: 'body', fontSize: steps(12, 13), lineHeight: steps(16, 20) },
    formUtility: { fontFamily: 'body', fontSize: 11, lineHeight: 12 },
  },
} satisfies ComponentLook;

const BrandLogoLook = {
  // A logo keeps its own width where it is given none.
  baseStyle: { alignSelf: 'center', color: 'alwaysRed' },
  variants: {
    primary: { variant: 'VqLogoPrimary' },
    VqLogoPrimary: { height: '6' },
    VqLogoKelms: { height: '6' },
    VqLogoKelmsLeaf: { height: '20' },
    VqLogoRewards: { height: '6' },
    VqLogoRewardsV2: { height: '6' },
  },
} satisfies ComponentLook;

/**
 * The union of logo names comes from the keys, so a new variant extends it by itself. This works
 * because the look uses `satisfies`; a `ComponentLook` annotation would hide the literal keys.
 */
export type BrandLogoVariant = keyof typeof BrandLogoLook.variants;

/** How the chain's own components look, over the looks that brands share. */
export const vqLooks: ComponentLooks = {
  BrandLogo: BrandLogoLook,
  Icon: { variants: { rewards: { name: 'custom:VqHome' } } },
  Text: TextLook,
};
