/*
 * Holds the styled building blocks from which the redemption modal is put together, each made by
 * giving a base component preset props through `withConfig`. The texts derive from one centred
 * black style, whereas the code sits in a black panel with a white field for the QR code.
 * `ShortCode` is the one part whose look depends on a prop.
 */
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, Text, VStack } from '@/universal-components';

export { Countdown as StyledCountdown } from '../Countdown';

/** The offers' pictures fill their box. */
export const OBJECT_FIT_CONTAIN = false;

const Centred = Text.withConfig({ color: Styles.color.black, textAlign: 'center' });

export const ModalInner = VStack.withConfig({ flexGrow: 1, width: 'full', bg: Styles.color.background });
export const PictureHeading = Box.withConfig({ mx: '$8', flexGrow: 0 });
export const Img = Picture.withConfig({ my: '$4', mx: 'auto', objectFitContain: OBJECT_FIT_CONTAIN });
export const BodyContent = VStack.withConfig({ flexGrow: 1, p: '$4', space: '3', alignItems: 'center' });
export const CouponTitle = Centred.withConfig({});
export const Name = Centred.withConfig({
  fontFamily: 'heading',
  fontWeight: 'bold',
  fontSize: '2xl',
});
export const Description = Centred.withConfig({ fontSize: { base: 'lg', md: 'xl' } });
export const UseCodeAtCashier = Centred.withConfig({ fontWeight: 'bold', fontSize: 'lg' });
/**
 * Derived from `UseCodeAtCashier`, so a change to that style shows here too.
 */
export const RedeemInNext = UseCodeAtCashier.withConfig({});
export const ShortCodeWrapper = VStack.withConfig({
  p: '4',
  space: '2',
  alignItems: 'center',
  bg: Styles.color.black,
  rounded: 'xl',
  shadow: 1,
});
/**
 * With `qrcode` set, the text is a small caption (`md`) under the picture; without it, the code
 * stands alone at `4xl`. The white colour relies on the black background of `ShortCodeWrapper`.
 */
export const ShortCode = Text.withConfig<{ qrcode: boolean }>(({ qrcode }) => ({
  color: Styles.color.white,
  fontFamily: 'heading',
  fontWeight: 'bold',
  letterSpacing: 'lg',
  fontSize: qrcode ? 'md' : '4xl',
  lineHeight: qrcode ? 'sm' : '4xl',
}));
/**
 * The white ground sets the QR code off from the black panel, and the hidden overflow clips its
 * square corners to the rounded ones.
 */
export const QRCodeContainer = Box.withConfig({
  width: 'full',
  bg: Styles.color.white,
  rounded: 'md',
  overflow: 'hidden',
});
export const Directions = Box.withConfig({ alignItems: 'center', mt: '$4' });
