/*
 * Shows inline alerts, toasts and value steppers as one page. The alerts are drawn at once, one
 * for each status, whereas a toast appears only after a press on the button named after its
 * variant.
 */
import { Button, InlineAlert, Text, useToast, ValueStepper } from '..';
import { Example } from './Example';

const STATUSES = ['info', 'success', 'warning', 'error'] as const;
const VARIANTS = ['neutral', 'informative', 'positive', 'negative'] as const;
/**
 * The index becomes the value: none 0, light 1, regular 2, extra 3. The stepper's default of 2
 * therefore starts at "regular", and a new order of labels would move it.
 */
const AMOUNTS = ['none', 'light', 'regular', 'extra'].map((label, value) => ({ value, label }));

/**
 * Must be drawn below the provider that `useToast` reads from, which is why it is a component and
 * not part of the list itself.
 */
function Toasts() {
  const { show } = useToast();
  return VARIANTS.map((variant) => (
    <Button
      key={variant}
      variant="outline"
      size="sm"
      onPress={() => show({ variant, text: `A ${variant} message, long enough to need a second line` })}
    >
      {variant}
    </Button>
  ));
}

export const MessageSamples = () => (
  <>
    <Example title="Inline alerts">
      {STATUSES.map((status) => (
        <InlineAlert
          key={status}
          status={status}
          title={status}
          message="The kitchen closes at nine, and takes your order until a quarter to nine."
          isDismissable
        />
      ))}
      <InlineAlert size="sm" message="Points arrive a little later today." />
    </Example>
    <Example title="Toasts" isRow>
      <Toasts />
    </Example>
    <Example title="Value stepper">
      <ValueStepper
        options={AMOUNTS}
        defaultValue={2}
        accessibilityLabel="Milk"
        testID="milk"
        _selectedOptionLabel={{ minWidth: 64, alignItems: 'center' }}
      />
      <ValueStepper
        isDisabled
        options={[{ value: 'one', label: <Text bold>One only</Text> }]}
        defaultValue="one"
        accessibilityLabel="Lid"
      />
    </Example>
  </>
);
