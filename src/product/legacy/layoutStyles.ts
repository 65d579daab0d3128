/*
 * Holds the styled boxes, headings and texts from which the product screens are laid out. They are
 * shared components with preset props, plus two plain objects of button props.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, Header, Text } from '@/universal-components';

/**
 * From the sm width upwards, margins of 20% on both sides leave 60% for the content; below it the
 * content has the full width.
 */
export const LayoutContainer = Box.withConfig({ flex: 1, mx: { base: '0', sm: '20%' }, my: '0', py: '0' });
export const Guide = Box.withConfig({ width: 'full', flexGrow: 1, px: '4', mt: '2' });
export const DescriptionTitle = Box.withConfig({ width: 'full', alignItems: 'center' });
/**
 * Centred once the parent is wider than 485: a parent of 800 leaves 157.5 on either side.
 */
export const CustomizationContainer = Box.withConfig({ width: 'full', maxWidth: 485, alignSelf: 'center' });
export const Information = Header.withConfig({
  variant: 'headerThree',
  color: 'token.text-default',
  marginBottom: '0',
});
export const Description = Box.withConfig({
  width: 'full',
  _text: { color: Styles.color.secondary, fontFamily: Styles.fontFamily.body },
});
export const fixedButtonCSS = { _text: { color: '__legacyToken.text-button-primary' } };
export const regularButtonCSS = { mb: '4' };
export const InformationContainer = Box.withConfig({ px: '4', pt: '4' });
export const OptionTile = Box.withConfig({
  bg: Styles.color.white,
  rounded: 'md',
  mb: '2',
  _text: { color: Styles.color.black, fontSize: 'md' },
});
export const Title = Header.withConfig({
  variant: 'headerOne',
  width: 'full',
  textAlign: 'center',
  color: Styles.color.black,
  marginBottom: '0',
});
export const ImageDisclaimer = Text.withConfig({
  fontSize: 11,
  textAlign: 'center',
  color: Styles.color.black,
  mb: '2',
});
