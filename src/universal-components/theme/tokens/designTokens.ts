/*
 * Builds one flat record of design values, looked up by token name, out of three layers. The kit's
 * token colours come first, then the shared lengths, borders and shadows, then a last group read
 * mostly off the daylight palette. A later layer replaces an earlier one under the same name:
 * `border-color-input` is `ink.border` in the kit's colours, but `$blackOpacity30` here.
 */
import { daylight } from '@/brand/palette';
import { typeScale } from '@/brand/typography';
import { primitive, whiteOpacity } from './colorPrimitives';
import { vqPrimitives } from './vqPrimitives';

/**
 * These blacks are tints of a dark brown: `box-shadow-toggle` comes out as `inset 0 0 0 4px
 * rgba(63,32,33,0.1)`.
 */
const { $blackOpacity10, $blackOpacity30, $whiteOpacity10, $whiteOpacity30 } = primitive;

/**
 * Lengths are strings that carry their unit. Four-part radii run clockwise from the top left, so
 * `toggle-start` rounds the left corners and `toggle-end` the right ones.
 */
export const sharedDesignTokens = {
  'border-color-input': $blackOpacity30,
  'border-color-input-default': $blackOpacity30,
  'border-color-options': $blackOpacity10,
  'border-color-reversed': $whiteOpacity10,
  'border-radius-button': '100%',
  'border-radius-chip': '4px',
  'border-radius-input': '4px',
  'border-radius-input-icon-hover-focus': '100%',
  'border-radius-pattern': '20px',
  'border-radius-pattern-interactive': '12px',
  'border-radius-toggle-default': '0',
  'border-radius-toggle-end': '0 4px 4px 0',
  'border-radius-toggle-start': '4px 0 0 4px',
  'border-width-button-secondary': '1px',
  'border-width-input': '1px',
  'border-width-tabs': '1px',
  'box-shadow-button': `0 0 0 4px ${$blackOpacity10}`,
  'box-shadow-component': `0 0 0 4px ${$blackOpacity10}`,
  'box-shadow-component-reversed': `0 0 0 4px ${$whiteOpacity30}`,
  'box-shadow-pattern': `0 0 0 4px ${$blackOpacity10}`,
  'box-shadow-pattern-reversed': `0 0 0 4px ${$whiteOpacity30}`,
  'box-shadow-toggle': `inset 0 0 0 4px ${$blackOpacity10}`,
  'drop-shadow-bottom-nav': `0 -1px 1px ${$blackOpacity10}`,
  'drop-shadow-component': `0 4px 4px ${$blackOpacity10}`,
  'drop-shadow-top-nav': `0 1px 1px ${$blackOpacity10}`,
  'height-button-large': '48px',
  'height-button-small': '32px',
  'height-checkbox-radio': '20px',
  'height-chip': '24px',
  'height-icon': '24px',
  'height-icon-small': '16px',
  'height-input': '48px',
  'height-tabs': '56px',
};

const colors = vqPrimitives.colors.token;
const { ink, surface, accent } = daylight;

/**
 * Gives a CSS font shorthand: a size of 14 with a line height of 20 at weight 700 becomes `700
 * 14px/20px Sofia-Pro`.
 */
const font = (weight: number, { fontSize, lineHeight }: { fontSize: number; lineHeight: number }) =>
  `${weight} ${fontSize}px/${lineHeight}px Sofia-Pro`;

/** Values by what they are for: the kit's colours of the group `token`, and what the kit has no name for. */
export const designTokens = {
  ...colors,
  ...sharedDesignTokens,
  'background-badge-cart-entry': accent.fill,
  'background-checkbox-disabled': ink.border,
  'background-chip': ink.strong,
  'background-dialog': surface.raised,
  'background-icon-header-contrast': surface.raised,
  'background-input': surface.raised,
  'background-menu-customization-image': surface.band,
  'border-default': ink.hairline,
  'bottom-nav-bar-background-color': surface.raised,
  'icon-form-input-default': ink.muted,
  'icon-header-contrast': ink.strong,
  'pickup-timed-fire-selector-button-background': surface.band,
  'text-button-primary': primitive.$white,
  'text-button-reversed': primitive.$white,
  'text-disabled-reversed': whiteOpacity[50],
  'text-error': daylight.error,
  'text-hero-reversed': primitive.$white,
  'text-style-button-small': font(700, typeScale.bodyS),
  'text-style-chip': font(700, typeScale.bodyXs),
  'text-style-form-input': font(400, typeScale.bodyMd),
  'text-style-form-options': font(400, typeScale.bodyS),
  'width-icon-small': '16px',
};

/**
 * Follows the record by itself, the spread colours included, because their literal keys survive
 * `satisfies` in the primitives.
 */
export type DesignToken = keyof typeof designTokens;
