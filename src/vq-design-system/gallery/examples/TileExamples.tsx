/*
 * Shows the tappable tiles and cards: icon tiles, widgets, quick actions, quick-add cards and
 * pills. The small components above TileExamples each draw one group, and most are drawn again
 * inside a SkeletonArea at the end to show them loading. Most samples are static. Adding is the
 * exception: it plays through loading, success and failure with a timer in place of a real
 * request.
 */
import { useRef, useState } from 'react';
import { IconTile } from '../../src/components/composites/icon-tile/IconTile';
import { Pill } from '../../src/components/composites/pill/Pill';
import { QuickAction } from '../../src/components/composites/quick-action/QuickAction';
import { QuickAdd } from '../../src/components/composites/quick-add/QuickAdd';
import type { QuickAddHandle } from '../../src/components/composites/quick-add/useAddingState';
import { Widget } from '../../src/components/composites/widget/Widget';
import { Icons } from '../../src/components/icons/icons';
import { type PictorialIconKey, PictorialIcons } from '../../src/components/pictorial-icons/pictorialIcons';
import { Box } from '../../src/components/primitives/layout/Box';
import { HStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { SkeletonArea } from '../../src/skeleton/SkeletonArea';
import { Example } from '../Example';

/**
 * The first four icons in the order of the PictorialIcons object, so reordering that object
 * changes which are shown.
 */
const TILES = (Object.keys(PictorialIcons) as PictorialIconKey[]).slice(0, 4);
/**
 * Matched to TILES by position, so there must be as many labels as tiles; a fifth tile would get
 * an undefined label.
 */
const LABELS = ['Scan', 'Order again', 'Find a restaurant nearby', 'Gift cards'];
const PILLS = ['primary', 'understated', 'success'] as const;
const SIZES = ['small', 'medium', 'large'] as const;

const Tiles = () => (
  <HStack justifyContent="space-between">
    {TILES.map((name, index) => (
      <IconTile key={name} name={name} label={LABELS[index]} />
    ))}
  </HStack>
);

/**
 * One row for each variant and one pill for each size, which makes nine pills. Each caption is the
 * variant's name.
 */
const Pills = () => (
  <>
    {PILLS.map((variant) => (
      <HStack key={variant} space="3" alignItems="center">
        {SIZES.map((size) => (
          <Pill key={size} variant={variant} size={size}>
            {variant}
          </Pill>
        ))}
      </HStack>
    ))}
  </>
);

/**
 * The two widgets differ in their handlers: the first has onPress, the second
 * onContextMenuPressed. The handlers do nothing, but they are passed so that each widget is drawn
 * as one that has such an action.
 */
const Widgets = () => (
  <HStack space="4">
    <Box flex={1}>
      <Widget label="Order for pickup today" onPress={() => undefined} ratio={1.6}>
        Ready in 5 min
      </Widget>
    </Box>
    <Box flex={1}>
      <Widget label="Rewards and more" onContextMenuPressed={() => undefined} ratio={1.6}>
        <Text variant="headingMd">420</Text>
      </Widget>
    </Box>
  </HStack>
);

/**
 * Goes from an action with an icon, through one without and one with its own left section, to a
 * tall card that restyles its inner parts through cardProps and _middleSectionContainer.
 */
const Actions = () => (
  <>
    <HStack space="3">
      <QuickAction flex={1} icon="Plus">
        <Text variant="labelS">Send</Text>
      </QuickAction>
      <QuickAction flex={1}>
        <Text variant="labelS">Request from several friends</Text>
      </QuickAction>
    </HStack>
    <QuickAction leftSection={<Icons.Rewards />}>
      <Text variant="labelMd">See your offers</Text>
    </QuickAction>
    <QuickAction
      height={96}
      icon="Plus"
      cardProps={{ color: 'primary' }}
      _middleSectionContainer={{ alignItems: 'flex-start' }}
    >
      <Text variant="headingXs">Savings</Text>
      <Text variant="bodyS">$1,204.50</Text>
    </QuickAction>
  </>
);

/** The first press succeeds, the second fails, and so on. */
const Adding = ({ pillText }: { pillText?: string }) => {
  // Success and failure are triggered by calls on this handle, while loading is a prop, so add has
  // to drive both.
  const card = useRef<QuickAddHandle>(null);
  const [isLoading, setIsLoading] = useState(false);
  // A ref and not state, because the count is never drawn, and the timer's callback reads the
  // current number and not the one from the render in which it was made.
  const presses = useRef(0);
  // Loading starts at once, and the outcome follows a second later.
  const add = () => {
    setIsLoading(true);
    setTimeout(() => {
      presses.current += 1;
      // The count has just been raised, so the first press gives 1 % 2 = 1 and succeeds, and the
      // second gives 2 % 2 = 0 and fails.
      if (presses.current % 2) card.current?.showSuccess();
      else card.current?.showFail();
      // Comes after the outcome, in the same callback, so the card already has its result when the
      // loading prop goes back to false.
      setIsLoading(false);
    }, 1000);
  };
  return (
    <QuickAdd
      ref={card}
      isLoading={isLoading}
      onPress={add}
      width={160}
      label="Medium dark roast with oat milk"
      subLabel="$2.49"
      pillText={pillText}
    >
      <Icons.Rewards />
    </QuickAdd>
  );
};

/**
 * Each card counts its own presses, so one can be at its failure while the other is at its
 * success.
 */
const AddCards = () => (
  <HStack space="3">
    <Adding />
    <Adding pillText="$2" />
  </HStack>
);

/**
 * A pill with an icon on either side. The icons are given their colour here, along with the small
 * variant.
 */
const Parts = () => (
  <HStack>
    <Pill
      variant="primary"
      size="medium"
      leftSection={<Icons.CircleCheck variant="small" color="surface_2" />}
      rightSection={<Icons.ChevronDown variant="small" color="surface_2" />}
    >
      Split the bill
    </Pill>
  </HStack>
);

/**
 * The loading section sits under one SkeletonArea, so its title is inside the area too. Parts is
 * left out of it.
 */
export const TileExamples = () => (
  <>
    <Example title="Icon tile">
      <Tiles />
    </Example>
    <Example title="Widget">
      <Widgets />
    </Example>
    <Example title="Quick action">
      <Actions />
    </Example>
    <Example title="Quick add">
      <AddCards />
    </Example>
    <Example title="Pill">
      <Pills />
      <Parts />
    </Example>
    <SkeletonArea connect>
      <Example title="Loading">
        <Tiles />
        <Widgets />
        <Actions />
        <AddCards />
        <Pills />
      </Example>
    </SkeletonArea>
  </>
);
