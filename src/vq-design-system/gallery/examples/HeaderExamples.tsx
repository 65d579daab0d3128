/*
 * Shows the header's three variants, each above a list that scrolls inside a box of fixed height.
 * Screen joins the two: the header gives out a handle, and its scrollHandler is passed to the
 * scroll view, so scrolling reaches the header without going through Screen's state. The icon
 * buttons in the slots are there for their looks and have no onPress.
 */
import { useState } from 'react';
import { Header } from '../../src/components/composites/header/Header';
import type { HeaderHandle } from '../../src/components/composites/header/headerProps';
import { type IconKey, Icons } from '../../src/components/icons/icons';
import { AnimatedScrollView } from '../../src/components/primitives/layout/animated';
import { Box } from '../../src/components/primitives/layout/Box';
import { VStack } from '../../src/components/primitives/layout/layout';
import { Pressable } from '../../src/components/primitives/pressable/Pressable';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';

const Action = ({ name, label }: { name: IconKey; label: string }) => {
  const Icon = Icons[name];
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} hitSlop={10}>
      <Icon />
    </Pressable>
  );
};
/**
 * These elements are made once and shared by all the screens, which works because they hold no
 * state and depend on no props.
 */
const back = <Action name="ChevronLeft" label="Back" />;
const close = <Action name="Close" label="Close" />;
const help = <Action name="Info" label="Help" />;

interface ScreenProps {
  variant: 'landing' | 'standard' | 'detail';
  title: string;
  lines?: number;
}

/** A small screen whose content scrolls under its header. */
const Screen = ({ variant, title, lines = 30 }: ScreenProps) => {
  // State, not a ref object, because the scroll view needs the handle as a prop. On the first
  // render header is null and onScroll undefined; setting the state renders again with the handler
  // in place. The handle must keep its identity between renders, since a new object each time
  // would set the state again and again.
  const [header, setHeader] = useState<HeaderHandle | null>(null);
  return (
    <Example title={`${variant}, ${lines} lines`}>
      <Box height={320} overflow="hidden" mx="-4" backgroundColor="surface_1">
        <Header
          ref={setHeader}
          variant={variant}
          title={title}
          leftSlot={back}
          primaryRightSlot={help}
          secondaryRightSlot={variant === 'detail' ? undefined : close}
        />
        <AnimatedScrollView
          onScroll={header?.scrollHandler}
          scrollEventThrottle={16}
          testID={`scroll-${variant}-${lines}`}
        >
          <VStack px="4" space="3" pt={variant === 'landing' ? 112 : '4'} pb="4">
            {Array.from({ length: lines }, (_, line) => (
              <Text key={line}>{`Line ${line + 1}`}</Text>
            ))}
          </VStack>
        </AnimatedScrollView>
      </Box>
    </Example>
  );
};

/**
 * The two landing screens differ in their number of lines, 30 and 6, and that alone keeps their
 * titles and testIDs apart, as in "scroll-landing-30" and "scroll-landing-6". Another screen with
 * the same variant needs another count.
 */
export const HeaderExamples = () => (
  <>
    <Screen variant="landing" title="Give a little" />
    <Screen variant="landing" title="A short screen" lines={6} />
    <Screen variant="standard" title="Payment methods" />
    <Screen variant="detail" title="Choisissez un restaurant près de chez vous" />
  </>
);
