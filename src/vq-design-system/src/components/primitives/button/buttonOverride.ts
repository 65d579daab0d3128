/*
 * Defines the look of buttons by variant and size. The variants are functions because a button
 * with a spinner is disabled as well: they read showSpinner to choose the _disabled colours, so
 * that a busy button does not look switched off. The two bordered variants share one base and
 * differ in shape.
 */
import type { ComponentLook, LookProps } from '@/kit/theme/theme';

/** Label and icons in one colour. */
const inked = (color: string) => ({ _text: { color }, _icon: { color } });

/**
 * Busy buttons keep the resting border and ink, secondary_4 and secondary; disabled ones change to
 * secondary_6 and secondary_3.
 */
const outlined = ({ showSpinner }: LookProps) => ({
  backgroundColor: 'surface_2',
  borderWidth: 2,
  borderColor: 'secondary_4',
  ...inked('secondary'),
  _hover: { borderColor: 'secondary_1' },
  _pressed: { borderColor: 'secondary_1' },
  _disabled: showSpinner
    ? { borderColor: 'secondary_4', ...inked('secondary') }
    : { borderColor: 'secondary_6', ...inked('secondary_3') },
});

/**
 * Button takes its variant and size names from these keys, which satisfies keeps and a plain
 * annotation would lose.
 */
export const ButtonOverride = {
  baseStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: 'full',
    overflow: 'hidden',
    // In a browser, a small button's touch margin is drawn beyond its edges.
    _web: { overflow: 'visible' },
    _stack: { alignItems: 'center', justifyContent: 'center', space: '1', maxWidth: 'full' },
    // The button keeps its height, so the label may not outgrow it.
    _text: { noOfLines: 1, flexShrink: 1, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 1.5 },
  },
  variants: {
    // A busy button stays on the primary background, while a disabled one moves to secondary_6.
    primary: ({ showSpinner }: LookProps) => ({
      borderRadius: 's',
      backgroundColor: 'primary',
      px: '4',
      color: 'surface_2',
      ...inked('alwaysWhite'),
      _hover: { backgroundColor: 'primary_1' },
      _pressed: { backgroundColor: 'primary_1' },
      _disabled: showSpinner
        ? { backgroundColor: 'primary', borderWidth: 0, ...inked('surface_2') }
        : { backgroundColor: 'secondary_6', borderWidth: 0, ...inked('secondary_2') },
    }),
    secondary: (props: LookProps) => ({ ...outlined(props), borderRadius: 's', px: '4' }),
    // With no background or border of its own, this variant shows its states through the ink
    // alone.
    tertiary: ({ showSpinner }: LookProps) => ({
      borderRadius: 's',
      backgroundColor: 'transparent',
      px: '4',
      color: 'primaryAccent_1',
      ...inked('primaryAccent_1'),
      _hover: inked('primaryAccent_2'),
      _pressed: { color: 'primaryAccent_1' },
      _disabled: { borderWidth: 0, ...inked(showSpinner ? 'primaryAccent_2' : 'secondary_2') },
    }),
    // Equal padding, a 1:1 ratio and the full radius make a circle at whatever height the size
    // sets.
    icon: (props: LookProps) => ({ ...outlined(props), borderRadius: 'full', p: '2.5', aspectRatio: 1 }),
  },
  sizes: {
    small: { height: '5', _text: { variant: 'labelS', _android: { mt: '-0.5' } } },
    regular: { height: '6', _text: { variant: 'labelMd', _android: { mt: '-3px' } } },
  },
  defaultProps: { size: 'regular' },
} satisfies ComponentLook;
