/*
 * Fixes the common look of the gameplay screens as preconfigured components: the boxes of the
 * layout, the headings and running text, rich text blocks and links. A few plain style objects are
 * spread into several of them, so a change to one of those objects reaches each component built on
 * it.
 */
import { Dimensions } from 'react-native';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Header as KitHeader, ScrollView, Text } from '@/universal-components';
import { SanityBlockContent } from './SanityBlockContent';

/**
 * Read once, when the module loads. A later rotation or resize changes neither the short-window
 * flag nor the height of the layout column.
 */
const windowHeight = Dimensions.get('window').height;
export const isShortWindow = windowHeight < 700;

/**
 * White and centred, for text that stands directly on the campaign's red ground.
 */
export const onRed = { color: Styles.color.white, textAlign: 'center' } as const;
export const displayFont = { fontFamily: 'Sofia-Pro-Black', fontWeight: 'normal' } as const;

/** The column of a gameplay screen. It shrinks where the system bars leave less room. */
export const Layout = Box.withConfig({
  height: `${windowHeight * 0.9}px`,
  flexShrink: 1,
  width: 'full',
  px: '4',
  alignItems: 'center',
  justifyContent: 'space-between',
});
export const Container = Box.withConfig({ width: '90%', maxWidth: '$80', alignItems: 'center' });
export const Cta = Box.withConfig({ width: 'full', alignItems: 'center', mt: '3', mb: '6' });
export const ContentWrapper = Box.withConfig({ maxWidth: 'full' });

/** The part between a screen's heading and its button. It scrolls if it doesn't fit. */
export const ScrollingBody = ScrollView.withConfig({
  width: 'full',
  flex: 1,
  tabIndex: 0,
  contentContainerStyle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});

export const Header = Text.withConfig({
  ...onRed,
  ...displayFont,
  variant: 'hero',
  role: 'heading',
  fontSize: '5xl',
  lineHeight: '52px',
});
/**
 * Overrides size and line height together, since the 52px line of the larger heading would set 4xl
 * text too far apart.
 */
export const SmallerHeader = Header.withConfig({ fontSize: '4xl', lineHeight: '40px' });
export const Subheader = KitHeader.withConfig({
  ...onRed,
  variant: 'headerTwo',
  fontSize: '3xl',
  lineHeight: '36px',
  fontWeight: 700,
  fontFamily: 'heading',
});

/**
 * Shared by plain body text, body blocks and the text of the link button, so that the three match
 * when they stand on one screen.
 */
const body = { ...onRed, fontSize: 'xl', lineHeight: '26px', fontFamily: Styles.fontFamily.base } as const;
export const Body = Text.withConfig(body);
export const Content = Text.withConfig({ ...onRed, fontSize: 'md', fontFamily: 'heading' });

export const HeaderBlockContent = SanityBlockContent.withConfig({ inverted: true, centered: true });
/**
 * Built on the heading variant to keep its inverted, centred setting, and adds only the body text
 * style.
 */
export const BodyBlockContent = HeaderBlockContent.withConfig({ textProps: body });

export const HelpLink = LinkBase.withConfig({
  isInline: true,
  isUnderlined: true,
  color: Styles.color.white,
  _text: { ...onRed, fontSize: 'lg', fontWeight: 'bold', fontFamily: 'heading' },
});
export const LinkButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  bg: 'transparent',
  _text: { ...body, fontWeight: 'bold', underline: true },
});
