/*
 * Holds the timeline's measures and its layout parts, which are shared boxes and rich-text
 * components with preset props. The place of use can add its own, as the timeline does with `mt`
 * on `Header`.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import { SanityBlockContent } from '../../gameplay-kit/SanityBlockContent';

export const CARD_HEIGHT = 82;
export const CARD_ROW_GAP = 15;
export const TIMELINE_CARD_MIN_WIDTH = '4/5';

export const Container = Box.withConfig({
  width: 'full',
  flexGrow: 1,
  p: '4',
  pb: '6',
  alignItems: 'center',
});
export const HeaderContainer = Box.withConfig({ alignItems: 'center', mb: '4' });
export const HeaderBox = Box.withConfig({ _text: { fontFamily: 'heading', color: Styles.color.primary } });
export const TextContainer = Box.withConfig({ zIndex: 0, alignItems: 'center' });
export const Header = SanityBlockContent.withConfig({ centered: true });
export const SubHeader = SanityBlockContent.withConfig({ centered: true });
/**
 * Built on `SubHeader`, so a change to that preset reaches this text too.
 */
export const NoCardText = SubHeader.withConfig({ mt: '8' });
