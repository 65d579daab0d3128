/*
 * Lays out the action buttons and links in their variants, sizes and states, to be compared by
 * eye. Row draws the same set of buttons for one variant, so the first five examples differ just
 * in variant and ground; the rest show icons, long labels and links. The buttons get no onPress,
 * and the links depend on the navigation container that Frame provides.
 */
import { HStack, Icon, Text } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import ActionButton, { ActionButtonSizes, ActionButtonVariants, ActionLink } from '../buttons/ActionButton';
import LinkBase, { SecondaryLink } from '../links/LinkBase';
import { Frame } from './Frame';

/**
 * ActionButtonVariants is both a value, taken apart here, and the type of Row's prop.
 */
const { PRIMARY, OUTLINE, TEXT_ONLY, INVERSE } = ActionButtonVariants;

/**
 * One full-width button stands above a small, a loading and a disabled one. Those three may wrap,
 * so a narrow screen moves the last ones to a new line instead of cutting them off.
 */
const Row = ({ variant }: { variant: ActionButtonVariants }) => (
  <>
    <ActionButton variant={variant} fullWidth>
      Start an order
    </ActionButton>
    <HStack space="2" flexWrap="wrap">
      <ActionButton variant={variant} size={ActionButtonSizes.SMALL}>
        Edit
      </ActionButton>
      <ActionButton variant={variant} isLoading>
        Place order
      </ActionButton>
      <ActionButton variant={variant} disabled>
        Sold out
      </ActionButton>
    </HStack>
  </>
);

/**
 * Inverse comes twice because its look depends on the ground behind it. The long label is the same
 * French text in two buttons of equal flex, so any difference in how they fit it comes from
 * wrapText or from the variant. The inline link sits inside a Text, with explicit spaces around it
 * because JSX drops those at line breaks.
 */
export const ActionExamples = () => (
  <Frame>
    <Example title="Primary">
      <Row variant={PRIMARY} />
    </Example>
    <Example title="Outline">
      <Row variant={OUTLINE} />
    </Example>
    <Example title="Text only">
      <Row variant={TEXT_ONLY} />
    </Example>
    <Example title="Inverse">
      <Row variant={INVERSE} />
    </Example>
    <Example title="Inverse, on a dark ground" isReversed>
      <Row variant={INVERSE} />
    </Example>
    <Example title="With an icon" isRow>
      <ActionButton startIcon={<Icon variant="refresh" />}>Try again</ActionButton>
      <ActionButton startIcon={<Icon variant="refresh" />} onlyIcon>
        Try again
      </ActionButton>
      <ActionLink to="/menu" transparent variant={OUTLINE}>
        To the menu
      </ActionLink>
    </Example>
    <Example title="Long labels">
      <HStack space="2">
        <ActionButton flex={1} variant={OUTLINE}>
          Ajouter une autre carte-cadeau au compte
        </ActionButton>
        <ActionButton flex={1} wrapText>
          Ajouter une autre carte-cadeau au compte
        </ActionButton>
      </HStack>
    </Example>
    <Example title="Links">
      <LinkBase to="/menu">To the menu</LinkBase>
      <LinkBase to="/menu" isUnderlined isSelected>
        Underlined and selected
      </LinkBase>
      <Text>
        Read the{' '}
        <LinkBase to="https://example.com/terms" isInline isUnderlined>
          terms of use
        </LinkBase>{' '}
        before you order.
      </Text>
    </Example>
    <Example title="Links on a dark ground" isReversed>
      <SecondaryLink to="/menu">To the menu</SecondaryLink>
    </Example>
  </Frame>
);
