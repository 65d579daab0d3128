import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { Icons } from '../../icons/icons';
import { Button } from '../../primitives/button/Button';
import { Box } from '../../primitives/layout/Box';
import { Header } from '../header/Header';

interface SheetHeaderProps {
  title?: string;
  leftSlot?: ReactElement;
  rightSlot?: ReactElement;
  /** Shows a close button in place of `rightSlot`. */
  closeOnX?: boolean;
  testID?: string;
}

const CloseButton = ({ testID }: { testID: string }) => {
  const { forceClose } = useBottomSheet();
  return (
    <Button
      pr="0"
      testID={testID}
      accessibilityLabel={useIntl().formatMessage({ id: 'close' })}
      onPress={() => forceClose()}
    >
      <Icons.Close />
    </Button>
  );
};

/** Lies over the top of the sheet's content: what follows it leaves room for it. */
export const SheetHeader = ({
  title,
  leftSlot,
  rightSlot,
  closeOnX = false,
  testID = 'sheetHeader',
}: SheetHeaderProps) => (
  <Box position="absolute" top={0} left={0} right={0} zIndex={1}>
    <Header
      variant="standard"
      title={title}
      leftSlot={leftSlot}
      primaryRightSlot={closeOnX ? <CloseButton testID={`${testID}-close`} /> : rightSlot}
      testID={testID}
    />
  </Box>
);
