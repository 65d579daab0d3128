/*
 * Stacks an optional header band, a body and an optional footer band in one rounded box. The
 * remaining props, testID among them, go to the body, while height, width and _container shape the
 * outer box. With a ratio, the finished card is wrapped in an AspectRatio and grows to fill it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { kit } from '../../../kit';
import { Box } from '../layout/Box';

type BoxProps = ComponentProps<typeof Box>;

export type CardProps = BoxProps & {
  header?: ReactNode;
  footer?: ReactNode;
  /** Width by height. */
  ratio?: number;
  _container?: BoxProps;
  _headerContainer?: BoxProps;
  _footerContainer?: BoxProps;
};

export function Card({
  header,
  footer,
  children,
  ratio,
  height,
  width,
  _container,
  _headerContainer,
  _footerContainer,
  ...props
}: CardProps) {
  // Each default stands before the spread of its override props, so a caller's value wins. The
  // body squares its corners where a band adjoins it, and the bands round the outer ones.
  const card = (
    <Box
      backgroundColor="surface_3"
      borderRadius="md"
      shadow="0"
      flex={ratio ? 1 : undefined}
      height={height}
      width={width}
      {..._container}
    >
      {header && (
        <Box
          p="4.5"
          justifyContent="flex-start"
          backgroundColor="surface_5"
          borderTopRadius="md"
          {..._headerContainer}
        >
          {header}
        </Box>
      )}
      <Box
        backgroundColor="surface_3"
        borderTopRadius={header ? '0' : 'md'}
        borderBottomRadius={footer ? '0' : 'md'}
        flex={ratio ? 1 : undefined}
        {...props}
      >
        {children}
      </Box>
      {footer && (
        <Box p="4.5" mt="auto" backgroundColor="surface_5" borderBottomRadius="md" {..._footerContainer}>
          {footer}
        </Box>
      )}
    </Box>
  );
  // A ratio of 0 counts as none, here and in the flex values above.
  if (!ratio) return card;
  // With a height, the ratio gives the width; it may then not be stretched.
  const extent = height ? { height, width: 0, alignSelf: 'flex-start' as const } : { width: width ?? '100%' };
  return (
    <kit.AspectRatio ratio={ratio} {...extent}>
      {card}
    </kit.AspectRatio>
  );
}
