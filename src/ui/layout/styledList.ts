/*
 * Styled pieces for a plain scrolling list: the container, its rows, and the title and subtext
 * within a row. Rows draw the lines between them, and the two texts share one colour from the
 * local theme.
 */
import { Box, ScrollView, Text } from '@/universal-components';
import Styles from '../legacy-styles/styles';

const theme = { listItemTitleColor: Styles.color.black, listItemSubtextColor: Styles.color.black };

export const List = ScrollView.withConfig({ mb: '4' });

/**
 * Each row draws only its bottom line, so neighbours don't double it; isFirstChild adds the line
 * that would be missing at the top. The second config depends on props, and activeHighlight sets
 * the background there.
 */
export const ListItem = Box.withConfig({
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
}).withConfig(({ activeHighlight, isFirstChild }: { activeHighlight?: boolean; isFirstChild?: boolean }) => ({
  ...(activeHighlight && { bg: 'token.background-hover' }),
  ...(isFirstChild && { borderTopWidth: 1 }),
}));

export const ListItemContent = Box.withConfig({ p: '4' });

export const ListItemTitle = Text.withConfig({
  fontFamily: 'heading',
  fontWeight: 'bold',
  fontSize: 'md',
  width: 'full',
  color: theme.listItemTitleColor,
});

export const ListItemSubtext = Text.withConfig({ variant: 'copyTwo', color: theme.listItemSubtextColor });
