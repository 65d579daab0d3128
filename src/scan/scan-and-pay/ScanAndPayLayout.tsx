/*
 * Lays out the scan and pay block as a title row with the content below it, and offers skeletons
 * for the whole block and for the content alone. The rows and lines share preset components, so
 * the skeleton keeps the same arrangement as the real title row.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box, Header, HStack, primitive, Skeleton } from '@/universal-components';

const Title = Header.withConfig({
  variant: 'headerThree',
  color: primitive.vq.$coffeeBrown,
  m: '0',
  flexShrink: 1,
});
const TitleRow = HStack.withConfig({ alignItems: 'center', justifyContent: 'space-between', mb: '$3' });
const Line = Skeleton.withConfig({ height: '4', borderRadius: 4 });

/**
 * The title of Box is taken out so that a required text can take its place.
 */
export type ScanAndPayLayoutProps = Omit<ComponentProps<typeof Box>, 'title'> & {
  title: string;
  headerElement?: ReactNode;
};

/**
 * With an empty title an empty Box stays in the row, because space-between would otherwise move
 * headerElement to the left.
 */
export const ScanAndPayLayout = ({ title, headerElement, children, ...props }: ScanAndPayLayoutProps) => (
  <Box {...props}>
    <TitleRow mb="$2" minHeight="44px">
      {title ? <Title>{title}</Title> : <Box />}
      {headerElement}
    </TitleRow>
    {children}
  </Box>
);

export const ScanAndPayLayoutSkeleton = () => (
  <Box width="full" testID="scan-and-pay-layout-skeleton">
    <TitleRow>
      <Line width="2/5" height="6" />
      <Line width="1/5" height="6" />
    </TitleRow>
    <Line />
    <Line mt="2" />
  </Box>
);

export const ScanAndPayContentSkeleton = () => (
  <Box width="full" py="$2" testID="scan-and-pay-content-skeleton">
    <Line />
  </Box>
);
