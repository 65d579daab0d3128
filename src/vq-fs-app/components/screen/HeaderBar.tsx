/*
 * Stacks the status bar band on a centred row 48 high, both in one colour so that they look like a
 * single bar. The band's higher `zIndex` keeps it above the row and its shadow where they overlap.
 */
import type { PropsWithChildren } from 'react';
import { Box } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';
import { CustomSafeAreaView } from './CustomSafeAreaView';

export interface HeaderBarProps extends PropsWithChildren {
  backgroundColor?: string;
  shadow?: string;
}

export const HeaderBar = ({ children, backgroundColor = 'base.freshWhite', shadow }: HeaderBarProps) => (
  <>
    <CustomSafeAreaView bgColor={backgroundColor} />
    <Box
      flexDirection="row"
      width="full"
      height={48}
      px="4"
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      shadow={shadow}
      zIndex={1}
      testID={getTestID('HeaderBar')}
    >
      {children}
    </Box>
  </>
);
