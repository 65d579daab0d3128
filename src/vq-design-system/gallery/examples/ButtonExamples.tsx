/*
 * Samples of buttons. Each text variant goes through the same set of states and sizes: plain,
 * disabled, with a spinner, small, and with an icon before or after the label. The icon variant
 * stands apart, since it has no text.
 */
import { Icons } from '../../src/components/icons/icons';
import { Button } from '../../src/components/primitives/button/Button';
import { HStack } from '../../src/components/primitives/layout/layout';
import { Example } from '../Example';

/**
 * Adding a variant here gives it the whole set. `as const` keeps the literal types instead of
 * widening them to `string`.
 */
const VARIANTS = ['primary', 'secondary', 'tertiary'] as const;

/**
 * Icon buttons have no visible words, so each is given an `accessibilityLabel`. The long French
 * label shows what a button does when its text needs more room than usual.
 */
export const ButtonExamples = () => (
  <>
    {VARIANTS.map((variant) => (
      <Example key={variant} title={variant}>
        <Button variant={variant}>Start an order</Button>
        <HStack space="3">
          <Button variant={variant} flex={1} isDisabled>
            Sold out
          </Button>
          <Button variant={variant} flex={1} showSpinner>
            Paying
          </Button>
        </HStack>
        <HStack space="3" alignItems="center">
          <Button variant={variant} size="small">
            Add
          </Button>
          <Button variant={variant} size="small" leftSection={<Icons.Plus variant="small" />}>
            Add
          </Button>
          <Button variant={variant} size="small" isDisabled>
            Add
          </Button>
        </HStack>
        <Button variant={variant} rightSection={<Icons.ChevronRight />}>
          Choose a restaurant
        </Button>
      </Example>
    ))}
    <Example title="icon" isRow>
      <Button variant="icon" accessibilityLabel="Back" />
      <Button variant="icon" icon={<Icons.Close />} accessibilityLabel="Close" />
      <Button variant="icon" isDisabled accessibilityLabel="Back" />
      <Button variant="icon" showSpinner accessibilityLabel="Back" />
      <Button variant="icon" size="small" icon={<Icons.Plus variant="small" />} accessibilityLabel="Add" />
    </Example>
    <Example title="Long label">
      <Button variant="primary">Choisir un restaurant tout près de chez vous</Button>
    </Example>
  </>
);
