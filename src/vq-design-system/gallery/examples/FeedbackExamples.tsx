/*
 * Shows the components that answer the user: alerts, toasts, switches, validation rules and an
 * accordion. The small components above FeedbackExamples each hold the state their sample needs,
 * and FeedbackExamples sets them under titles. The switches are drawn a second time inside a
 * SkeletonArea to show them loading, with state separate from the first set.
 */
import { useState } from 'react';
import { Accordion } from '../../src/components/composites/accordion/Accordion';
import { Alert } from '../../src/components/composites/alert/Alert';
import { Switch } from '../../src/components/composites/switch/Switch';
import { useToast } from '../../src/components/composites/toast/useToast';
import { Validation } from '../../src/components/composites/validation/Validation';
import { TextInput } from '../../src/components/inputs/TextInput';
import { Button } from '../../src/components/primitives/button/Button';
import { Box } from '../../src/components/primitives/layout/Box';
import { HStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { kit } from '../../src/kit';
import { SkeletonArea } from '../../src/skeleton/SkeletonArea';
import { Example } from '../Example';

/**
 * Feeds both the toast buttons and the alerts, so a value added here must be valid as a toast
 * status and as an alert variant. "as const" keeps the literal types that make this checkable.
 */
const STATUSES = ['info', 'success', 'warning', 'caution'] as const;

/**
 * A press calls show with the button's status and a duration of 4000. The outlet is rendered in
 * the same row as the buttons, and the row keeps its height of 220 however many toasts there are.
 */
const Toasts = () => {
  const toast = useToast();
  return (
    <HStack space="2" flexWrap="wrap" height={220} alignItems="flex-start">
      {STATUSES.map((status) => (
        <Button
          key={status}
          variant="secondary"
          size="small"
          onPress={() => toast.show({ status, toastContent: `This is ${status}.`, duration: 4000 })}
        >
          {status}
        </Button>
      ))}
      <kit.ToastOutlet />
    </HStack>
  );
};

const Switches = () => {
  // One value drives the first two switches in opposite directions. At the start the first is off
  // and the second on; turning the second off passes false, which is negated to true, so the first
  // goes on. The two disabled switches have fixed values and no handler.
  const [isOn, setIsOn] = useState(false);
  return (
    <HStack space="4" alignItems="center">
      <Switch isChecked={isOn} onToggle={setIsOn} accessibilityLabel="Freeze card" />
      <Switch isChecked={!isOn} onToggle={(next) => setIsOn(!next)} accessibilityLabel="Refill" hasLabel />
      <Switch isDisabled accessibilityLabel="Face sign-in" />
      <Switch isDisabled isChecked accessibilityLabel="Offers" />
    </HStack>
  );
};

/**
 * The rules are evaluated again on each change of the text. The digit pattern needs at least one
 * character, so an empty entry fails both rules, "12a" also fails both, and "1234" passes both.
 */
const Rules = () => {
  const [entry, setEntry] = useState('');
  // Set at the first blur and never reset, so Validation goes on receiving true while the user
  // returns to correct the entry.
  const [isBlurred, setIsBlurred] = useState(false);
  return (
    <Box>
      <TextInput value={entry} onChangeText={setEntry} onBlur={() => setIsBlurred(true)} placeholder="PIN" />
      <Validation isBlurred={isBlurred}>
        <Validation.Rule isValid={/^\d+$/.test(entry)}>Only digits</Validation.Rule>
        <Validation.Rule isValid={entry.length >= 4}>
          At least four of them, and none that someone who knows you would guess
        </Validation.Rule>
      </Validation>
    </Box>
  );
};

const Steps = () => {
  // Kept outside the Accordion, so the number of steps doesn't depend on how the accordion treats
  // its content. Each press adds a line, which makes the content grow after it has been laid out.
  // Steps are only added at the end, so the index is a stable key.
  const [count, setCount] = useState(2);
  return (
    <Accordion>
      <Accordion.Header>
        <Text variant="labelMd" py="3">
          How it works
        </Text>
      </Accordion.Header>
      <Accordion.Content>
        {Array.from({ length: count }, (_, step) => (
          <Text key={step} pb="2">{`Step ${step + 1}: have another coffee.`}</Text>
        ))}
        <Button variant="tertiary" size="small" onPress={() => setCount(count + 1)}>
          One more
        </Button>
      </Accordion.Content>
    </Accordion>
  );
};

export const FeedbackExamples = () => (
  <>
    <Example title="Alert">
      {STATUSES.map((variant) => (
        <Alert key={variant} variant={variant} ctaText="Undo" width="full">
          The transfer could not be processed. Try again in a moment.
        </Alert>
      ))}
    </Example>
    <Example title="Toast">
      <Toasts />
    </Example>
    <Example title="Switch">
      <Switches />
    </Example>
    <Example title="Validation">
      <Rules />
    </Example>
    <Example title="Accordion">
      <Steps />
    </Example>
    <SkeletonArea connect>
      <Example title="Loading">
        <Switches />
      </Example>
    </SkeletonArea>
  </>
);
