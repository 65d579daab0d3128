/*
 * Stands in for menu content that is still loading or has failed to load. The loading views share
 * one wrapper that presents them to a screen reader as a single progress bar, and the menu and
 * product ones draw plain shapes inside one `Pulse`. The failure view offers a retry, which the
 * caller supplies.
 */
import { Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Pulse } from '@/kit/device/Pulse';
import { LoadFailedState } from '@/ui/empty-state/LoadFailedState';
import { ProductCardListSkeleton } from '@/ui/product-list/productSkeletons';
import { Box as Shape, useLookProps } from '@/universal-components';
import { Box, Row, ScrollView, VStack } from '@/vq-design-system/src';
import { PICTURE_BOX_WIDTH, Separator, TILE_HEIGHT, TILE_PICTURE_SIZE } from './tiles/tileParts';

/**
 * `accessible` joins the children into one element, so the shapes aren't read out one by one. Rows
 * that don't fit are cut off by the hidden overflow.
 */
function Loading({ children }: PropsWithChildren) {
  const { formatMessage } = useIntl();
  return (
    <Box
      flex={1}
      overflow="hidden"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={formatMessage({ id: 'loading' })}
    >
      {children}
    </Box>
  );
}

/**
 * One row is drawn for each width. The widths also serve as React keys, so no two may be equal.
 */
const NAME_WIDTHS = ['45%', '62%', '38%', '70%', '52%', '42%', '66%', '48%'];

/** Shapes inside one `Pulse` fade together, which costs far less than a `Skeleton` for each. */
const useShapeColor = () => useLookProps('Skeleton', {}).bg as string;

/** Rows in the shape of menu tiles, below what stands above the first. */
export function MenuListLoading({ header }: { header?: ReactNode }) {
  // The header stands outside the `Pulse` and doesn't fade, though it is still part of the single
  // progress bar element. The rows take their sizes from the real tiles' constants, so a change
  // there carries over.
  const bg = useShapeColor();
  return (
    <Loading>
      {header}
      <Pulse>
        {NAME_WIDTHS.map((width) => (
          <Fragment key={width}>
            <Row height={TILE_HEIGHT} alignItems="center">
              <Box width={PICTURE_BOX_WIDTH} alignItems="center">
                <Shape bg={bg} width={TILE_PICTURE_SIZE} height={TILE_PICTURE_SIZE} borderRadius={12} />
              </Box>
              <VStack flex={1} space="2">
                <Shape bg={bg} width={width} height={16} borderRadius={8} />
                <Shape bg={bg} width="30%" height={12} borderRadius={6} />
              </VStack>
            </Row>
            <Separator />
          </Fragment>
        ))}
      </Pulse>
    </Loading>
  );
}

/** A product page's picture, name, price and options. */
export function MenuObjectSkeleton() {
  // A radius of 100 on a box of 200 by 200 makes the picture's shape a circle.
  const bg = useShapeColor();
  return (
    <Loading>
      <Pulse>
        <VStack p="4" space="4" alignItems="center">
          <Shape bg={bg} width={200} height={200} borderRadius={100} />
          <Shape bg={bg} width="100%" height={28} borderRadius={8} />
          <Shape bg={bg} width="40%" height={20} borderRadius={8} />
          {[1, 2, 3, 4, 5].map((option) => (
            <Shape bg={bg} key={option} width="100%" height={48} borderRadius={12} />
          ))}
        </VStack>
      </Pulse>
    </Loading>
  );
}

/**
 * `isProduct` changes only the heading; the advice and the retry are the same for a product and a
 * menu.
 */
export function MenuLoadFailed({ isProduct = false, onRetry }: { isProduct?: boolean; onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
      <LoadFailedState
        heading={formatMessage({ id: isProduct ? 'menuItemLoadFailed' : 'menuLoadFailed' })}
        subheading={formatMessage({ id: 'menuLoadFailedAdvice' })}
        onRetry={onRetry}
      />
    </ScrollView>
  );
}

/** Past orders or favourites, each with its heading and a line. */
export const OrdersLoading = ({ hasFooter = false }: { hasFooter?: boolean }) => (
  <Loading>
    {[1, 2, 3, 4].map((order) => (
      <ProductCardListSkeleton key={order} hasFooter={hasFooter} />
    ))}
  </Loading>
);
