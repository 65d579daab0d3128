import type { ReactNode } from 'react';
import type { AccessibilityRole } from 'react-native';
import { Box } from '../../primitives/layout/Box';
import { Text } from '../../primitives/text/Text';

interface HeaderTitleProps {
  /** Draws the title as a large one, by itself. */
  isLarge?: boolean;
  /** The role belongs to the title. On the whole header it would include the buttons. */
  accessibilityRole?: AccessibilityRole;
  disableSkeleton?: boolean;
  children?: ReactNode;
}

export function HeaderTitle({
  isLarge = false,
  accessibilityRole,
  disableSkeleton,
  children,
}: HeaderTitleProps) {
  const role = children ? accessibilityRole : undefined;
  if (typeof children !== 'string')
    return (
      <Box accessibilityRole={role} mx={isLarge ? undefined : 'auto'}>
        {children}
      </Box>
    );
  const look = isLarge
    ? ({ variant: 'headingL' } as const)
    : ({ variant: 'headingS', textAlign: 'center', maxFontSizeMultiplier: 1.2 } as const);
  return (
    <Text
      {...look}
      noOfLines={1}
      adjustsFontSizeToFit
      accessibilityRole={role}
      disableSkeleton={disableSkeleton}
    >
      {children}
    </Text>
  );
}
