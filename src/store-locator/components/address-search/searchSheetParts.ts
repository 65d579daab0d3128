/*
 * Styled boxes and a label from which a search sheet is laid out; they hold no state.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, Text, theme } from '@/universal-components';

export const HeaderWrapper = Box.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '12',
});

/**
 * Taken out of the row's flow, so that its width doesn't move the centred content of the header.
 */
export const IconWrapper = Box.withConfig({ position: 'absolute', left: 0 });

/** The predictions float over the list beneath. */
export const SearchContainer = Box.withConfig({
  flexDirection: { base: 'column', md: 'row' },
  zIndex: Styles.zIndex.top,
});

export const SearchBarWrapper = Box.withConfig({ width: 'full', height: theme.token('height-input') });

export const SearchBarLabel = Text.withConfig({ bold: true, mb: '2' });
