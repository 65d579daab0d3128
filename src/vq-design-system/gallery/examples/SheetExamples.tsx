/*
 * Shows the bottom sheet with different footers, heights and ways of closing. Each Sample puts a
 * button and a sheet into one Stage, and the button opens the sheet through a ref. Stage clips
 * what overflows it, so a sheet placed inside stays within its small screen, and the dropdown
 * examples use it for the same purpose.
 */
import { type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import { Sheet, type SheetProps, type SheetRef } from '../../src/components/composites/sheet/Sheet';
import { Button } from '../../src/components/primitives/button/Button';
import { Box } from '../../src/components/primitives/layout/Box';
import { VStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';

/** A small screen with a sheet of its own. */
export const Stage = ({ children, sheet }: PropsWithChildren<{ sheet: ReactNode }>) => (
  <Box height={560} mx="-4" overflow="hidden" backgroundColor="surface_5">
    <VStack p="4" space="3">
      {children}
    </VStack>
    {sheet}
  </Box>
);

/**
 * Lines are only added or removed at the end, so the index is a good enough key.
 */
const Lines = ({ count }: { count: number }) => (
  <VStack space="3" py="4">
    {Array.from({ length: count }, (_, line) => (
      <Text key={line}>{`Line ${line + 1}`}</Text>
    ))}
  </VStack>
);

/**
 * The title is taken out, and the rest goes to the Sheet. The spread also carries children, but
 * the children written between the tags replace them, so props.children is placed again after the
 * body. Without that line the footer would be lost.
 */
const Sample = ({ title, ...props }: SheetProps & { title: string }) => {
  const sheet = useRef<SheetRef>(null);
  // Changes the height of the content while the sheet is open: More goes from 4 to 8 to 12 lines,
  // and Less drops straight to 2.
  const [count, setCount] = useState(4);
  return (
    <Example title={title}>
      <Stage
        sheet={
          <Sheet ref={sheet} {...props}>
            <Sheet.Header title={title} closeOnX />
            <Sheet.Body hasHeader>
              <Lines count={count} />
              <Button variant="secondary" onPress={() => setCount(count + 4)}>
                More
              </Button>
              <Button variant="tertiary" onPress={() => setCount(2)}>
                Less
              </Button>
            </Sheet.Body>
            {props.children}
          </Sheet>
        }
      >
        <Button variant="primary" onPress={() => sheet.current?.snapToIndex(0)}>
          {`Open: ${title}`}
        </Button>
      </Stage>
    </Example>
  );
};

/**
 * Each sample changes a few props from the first, which uses the defaults. Only the one with a
 * footer passes children.
 */
export const SheetExamples = () => (
  <>
    <Sample title="As high as its content" />
    <Sample title="With a footer" defaultDetent={0}>
      <Sheet.Footer>
        <Button variant="primary">Continue</Button>
      </Sheet.Footer>
    </Sample>
    <Sample title="Resting heights" detents={['35%', '80%']} />
    <Sample title="Not dragged" disableDragIndicator closeOnOverlayClick={false} overlayVisible={false} />
  </>
);
