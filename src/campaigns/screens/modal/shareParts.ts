/*
 * Holds the styled building blocks for the share screen, derived from the shared gameplay parts so
 * that only the differences are stated here.
 */
import { Box, HStack, VStack } from '@/universal-components';
import { Body, Content, Header, HeaderBlockContent, isShortWindow } from '../../gameplay-kit/parts';

/**
 * `isShortWindow` is read once, when the module loads, so this margin does not follow a later
 * change of window size.
 */
export const HeaderWrapper = Box.withConfig({ mt: isShortWindow ? '$6' : '$12', alignItems: 'center' });
export const ShareHeader = Header.withConfig({ fontSize: '3xl', lineHeight: '38px' });
export const SubHeader = Body.withConfig({ fontWeight: 'bold' });
export const Description = HeaderBlockContent.withConfig({ mt: '3', px: '8' });
export const SubDescription = Content.withConfig({ fontSize: 'sm' });
/**
 * The colour is white with an alpha digit: `#fff4` expands to `#ffffff44`, and 0x44 is 68 of 255,
 * or about 27% opacity.
 */
export const DividerBar = Box.withConfig({ width: 'full', height: '1px', bg: '#fff4' });
export const PaperAirplaneContainer = Box.withConfig({ width: 'full', mt: '2' });
export const ShareControlsContainer = VStack.withConfig({ space: '4', alignItems: 'center' });
/**
 * The font settings go through `textProps` so that they are aimed at the rendered text and not at
 * the block's container.
 */
export const ShareCountHeader = HeaderBlockContent.withConfig({
  textProps: { fontSize: 'xl', fontWeight: 'bold' },
});
export const ShareCountDisclaimer = HeaderBlockContent.withConfig({ textProps: { fontSize: 'sm' } });
export const ReclaimContainer = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'center',
  flexWrap: 'wrap',
});
