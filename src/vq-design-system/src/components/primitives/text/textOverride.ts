/*
 * Defines the default look of texts and their named variants, which also make up the TextVariant
 * type. Each variant spreads a family base first and its entry of the type scale last, so later
 * keys win.
 */
import { typeScale } from '@/brand/typography';
import type { ComponentLook } from '@/kit/theme/theme';

/**
 * The display variant keeps this family but replaces the weight with 800.
 */
const heading = { fontFamily: 'heading', fontWeight: '700' };
const label = { fontFamily: 'label', fontWeight: '700' };
const body = { fontFamily: 'body', fontWeight: '400' };
const link = { fontFamily: 'body', fontWeight: '500', underline: true };

/**
 * Labels and links take their sizes from the body scale, so a change there reaches them too.
 */
export const TextOverride = {
  defaultProps: { variant: 'bodyMd' },
  baseStyle: { color: 'secondary' },
  variants: {
    display: { ...heading, fontWeight: '800', letterSpacing: -0.5, ...typeScale.display },
    headingL: { ...heading, letterSpacing: -0.25, ...typeScale.headingL },
    headingMd: { ...heading, ...typeScale.headingMd },
    headingS: { ...heading, ...typeScale.headingS },
    headingXs: { ...heading, ...typeScale.headingXs },
    labelMd: { ...label, ...typeScale.bodyMd },
    labelS: { ...label, ...typeScale.bodyS },
    labelXs: { ...label, ...typeScale.bodyXs },
    bodyMd: { ...body, ...typeScale.bodyMd },
    bodyS: { ...body, ...typeScale.bodyS },
    bodyXs: { ...body, ...typeScale.bodyXs },
    linkMd: { ...link, ...typeScale.bodyMd },
    linkS: { ...link, ...typeScale.bodyS },
    linkXs: { ...link, ...typeScale.bodyXs },
  },
} satisfies ComponentLook;
