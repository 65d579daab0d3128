/*
 * Shows buttons in a range of variants, sizes and states, then icon buttons and badges, as one
 * page. Each name in the two variant lists becomes both the title of an `Example` and the variant
 * of the set of buttons drawn under it. The reversed names are drawn with `isReversed`, which
 * gives them the dark ground.
 */
import { Badge, Button, HStack, Icon, IconButton } from '..';
import { Example } from './Example';

/**
 * `as const` keeps the names as literal types, from which `IconButtons` builds the type of its
 * prop.
 */
const PLAIN = ['solid', 'outline', 'ghost'] as const;
const REVERSED = ['solid-reversed', 'outline-reversed', 'ghost-reversed'] as const;

/**
 * The `flex={1}` on both buttons of the first row makes the disabled and the loading one share its
 * width equally, whatever their texts.
 */
const Buttons = ({ variant }: { variant: string }) => (
  <>
    <Button variant={variant}>Start an order</Button>
    <HStack space="3">
      <Button variant={variant} flex={1} isDisabled>
        Sold out
      </Button>
      <Button variant={variant} flex={1} isLoading isLoadingText="Paying">
        Pay
      </Button>
    </HStack>
    <HStack space="3" alignItems="center">
      <Button variant={variant} size="sm">
        Add
      </Button>
      <Button variant={variant} size="sm" leftIcon={<Icon variant="add" size="sm" />}>
        Add
      </Button>
      <Button variant={variant} size="lg" rightIcon={<Icon variant="next" />}>
        Next
      </Button>
    </HStack>
  </>
);

/**
 * Returns a bare array, hence the key on each row. An icon button has no text, so the label is
 * what a screen reader can announce.
 */
const IconButtons = ({ variants }: { variants: readonly (typeof PLAIN | typeof REVERSED)[number][] }) =>
  variants.map((variant) => (
    <HStack key={variant} space="2">
      <IconButton variant={variant} iconName="add" accessibilityLabel="Add" />
      <IconButton variant={variant} iconName="add" accessibilityLabel="Add" isDisabled />
    </HStack>
  ));

export const ButtonSamples = () => (
  <>
    {PLAIN.map((variant) => (
      <Example key={variant} title={variant}>
        <Buttons variant={variant} />
      </Example>
    ))}
    {REVERSED.map((variant) => (
      <Example key={variant} title={variant} isReversed>
        <Buttons variant={variant} />
      </Example>
    ))}
    <Example title="Icon buttons" isRow>
      <IconButtons variants={PLAIN} />
    </Example>
    <Example title="Icon buttons, reversed" isRow isReversed>
      <IconButtons variants={REVERSED} />
    </Example>
    <Example title="Badges" isRow>
      <Badge variant="default-solid" iconName="checkFill">
        Applied
      </Badge>
      <Badge variant="default-outline" iconName="offer">
        Offer
      </Badge>
      <Badge variant="default-subtle">Pick up</Badge>
      <Badge variant="number-solid">3</Badge>
      <Badge variant="number-solid">12</Badge>
    </Example>
  </>
);
