/*
 * Holds the layout parts of the rewards tabs, so that their pages share one column width, one
 * header style and one way of scrolling. The parts only set styles and keep no state.
 */
import type { PropsWithChildren } from 'react';
import { Box, Header, ScrollView, Text } from '@/universal-components';

const COLUMN_WIDTH = '660px';

export const TabContainer = Box.withConfig({ flex: 1, testID: 'tab-container' });
export const TableContainer = Box.withConfig({ m: '1' });
export const Background = Box.withConfig({ flex: 1, bg: 'token.background-pattern' });
export const RewardsToggleSectionContainer = Box.withConfig({ width: 'full' });

export const BackgroundWrapper = Box.withConfig({ bg: 'token.background-active', px: '4', py: '5' });
/**
 * For text on the coloured band of `BackgroundWrapper`.
 */
const reversed = { textAlign: 'center', color: 'token.text-reversed' } as const;
export const SectionHeader = Header.withConfig({ ...reversed, variant: 'headerTwo', mt: '0', mb: '1' });
export const SectionDescription = Text.withConfig({ ...reversed, fontSize: 'md' });

/**
 * Fills a narrow screen and stays centred at 660px on a wider one.
 */
export const Column = Box.withConfig({
  width: 'full',
  maxWidth: COLUMN_WIDTH,
  alignSelf: 'center',
  pb: { base: '6', md: '12' },
});

/** A tab's page. It may hold nothing to press, so the keyboard reaches the page itself. */
export const TabContentContainer = ({ children }: PropsWithChildren) => (
  <ScrollView flex={1} tabIndex={0}>
    {children}
  </ScrollView>
);
