import type { ReactNode } from 'react';
import { Box } from '../../primitives/layout/Box';
import { Text } from '../../primitives/text/Text';

interface HeaderTitleProps {
  /** Draws the title as a large one, by itself. */
  isLarge?: boolean;
  disableSkeleton?: boolean;
  children?: ReactNode;
}

export function HeaderTitle({ isLarge = false, disableSkeleton, children }: HeaderTitleProps) {
  if (typeof children !== 'string') return <Box mx={isLarge ? undefined : 'auto'}>{children}</Box>;
  const look = isLarge
    ? ({ variant: 'headingL' } as const)
    : ({ variant: 'headingS', textAlign: 'center', noOfLines: 1, maxFontSizeMultiplier: 1.2 } as const);
  return (
    <Text {...look} disableSkeleton={disableSkeleton}>
      {children}
    </Text>
  );
}
