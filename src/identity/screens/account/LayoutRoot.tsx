import type { ComponentProps, PropsWithChildren } from 'react';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import { Box } from '@/universal-components';

type BoxProps = ComponentProps<typeof Box>;
type Room = Pick<BoxProps, 'pt' | 'px' | 'pb'>;

type LayoutRootProps = PropsWithChildren<{
  /** Spans wide screens as well. */
  fullWidth?: boolean;
  /** Stand in for the usual room around the content. */
  mobileContainerPadding?: Room;
  desktopContainerPadding?: Room;
  style?: BoxProps['style'];
}>;

const MOBILE: Room = { pt: '20px', px: '5%', pb: '100px' };
const DESKTOP: Room = { pt: '75px', px: 0, pb: '100px' };

/** The centred column of the account pages. */
export function LayoutRoot({
  children,
  fullWidth = false,
  mobileContainerPadding = MOBILE,
  desktopContainerPadding = DESKTOP,
  style,
}: LayoutRootProps) {
  const isWide = useIsDesktopBp();
  return (
    <Box
      flexGrow={1}
      width="full"
      maxWidth={isWide && !fullWidth ? 485 : 'full'}
      alignSelf="center"
      {...(isWide ? desktopContainerPadding : mobileContainerPadding)}
      style={style}
    >
      {children}
    </Box>
  );
}
