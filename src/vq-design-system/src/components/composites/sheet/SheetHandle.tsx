import { Box } from '../../primitives/layout/Box';

// Without a `tabIndex`, a browser passes a touch on the handle to a focusable element near it.
const Handle = ({ barHeight }: { barHeight: string | number }) => (
  <Box py="2.5" alignItems="center" aria-hidden tabIndex={-1}>
    <Box width={40} height={barHeight} borderRadius="full" backgroundColor="secondary_4" />
  </Box>
);

/** The bar by which a sheet is dragged. Screen readers have other ways to close the sheet. */
export const SheetHandle = () => <Handle barHeight="1" />;

/** The top of a sheet that isn't dragged. */
export const BareHandle = () => <Handle barHeight={0} />;
