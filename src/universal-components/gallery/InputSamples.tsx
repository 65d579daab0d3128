/*
 * Shows the plain input controls, without Formik, along with spinners, a dialog and a popover.
 * Many of the controls get only a default value and look after their own state from there.
 * `Amounts` and `Dialog` hold theirs in `useState` instead, since what they show is passed down on
 * each render. As components of their own they redraw alone when it changes, and the rest of the
 * page is left as it is.
 */
import { useState } from 'react';
import {
  AlertDialog,
  Button,
  Checkbox,
  FormControl,
  HStack,
  Input,
  InputLabel,
  NbPopover,
  NumberInput,
  Radio,
  Select,
  Spinner,
  Switch,
  Text,
  TextArea,
  ToggleButtonGroup,
} from '..';
import { Example } from './Example';

/**
 * The values are the labels' amounts in cents, written as strings: "2500" goes with $25. The last
 * one is disabled to show how that looks in the group.
 */
const AMOUNTS = [
  { value: '1000', label: '$10' },
  { value: '2500', label: '$25' },
  { value: '5000', label: '$50' },
  { value: '10000', label: '$100', isDisabled: true },
];

/**
 * The choice goes round: the group reports a press through `onChangeValue`, and the new state
 * comes back to it as `value`.
 */
function Amounts() {
  // Has to be the value of one of the `AMOUNTS`, or no option would be chosen at the start.
  const [value, setValue] = useState('2500');
  return <ToggleButtonGroup options={AMOUNTS} value={value} onChangeValue={setValue} />;
}

/**
 * `isOpen` alone decides whether the dialog shows. "Ask" sets it, and both answers in the footer
 * clear it through the same `close` that the dialog gets as `onClose`. Neither answer does
 * anything else: no cart is changed here.
 */
function Dialog() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button variant="outline" onPress={() => setIsOpen(true)}>
        Ask
      </Button>
      <AlertDialog isOpen={isOpen} onClose={close}>
        <AlertDialog.Content>
          <AlertDialog.CloseButton />
          <AlertDialog.Header>Empty your cart?</AlertDialog.Header>
          <AlertDialog.Body>
            <Text>The new restaurant doesn't serve all that is in it.</Text>
          </AlertDialog.Body>
          <AlertDialog.Footer>
            <Button onPress={close}>Keep my cart</Button>
            <Button variant="ghost" onPress={close}>
              Empty it
            </Button>
          </AlertDialog.Footer>
        </AlertDialog.Content>
      </AlertDialog>
    </>
  );
}

/**
 * No validation runs on this page: the invalid e-mail is marked by hand with `isInvalid`, and its
 * message is fixed text. The third checkbox has a long label, to show how it wraps. The popover
 * hands its `trigger` some props, which are spread last so that they win over the button's own.
 */
export const InputSamples = () => (
  <>
    <Example title="Text">
      <InputLabel header="Your details" subHeader="We send the receipt to this address" />
      <Input placeholder="E-mail" />
      <FormControl isRequired isInvalid>
        <FormControl.Label>E-mail</FormControl.Label>
        <Input defaultValue="sam@" />
        <FormControl.ErrorMessage>Enter a full e-mail address</FormControl.ErrorMessage>
      </FormControl>
      <Input defaultValue="Can't be changed" isDisabled />
      <TextArea placeholder="Tell us more" />
    </Example>
    <Example title="Choices">
      <Checkbox defaultIsChecked>Send me offers by e-mail</Checkbox>
      <Checkbox isNullVariation defaultIsChecked>
        No onions
      </Checkbox>
      <Checkbox>
        I have read the terms of the loyalty programme and agree to them, as they stand today
      </Checkbox>
      <Checkbox isDisabled defaultIsChecked>
        Always on
      </Checkbox>
      <Radio.Group defaultValue="small" space="3">
        <Radio value="small">Small</Radio>
        <Radio value="large">Large</Radio>
        <Radio value="huge" isDisabled>
          Sold out
        </Radio>
      </Radio.Group>
      <HStack space="3" alignItems="center">
        <Switch defaultIsChecked accessibilityLabel="On" />
        <Switch accessibilityLabel="Off" />
        <Switch isDisabled accessibilityLabel="Disabled" />
      </HStack>
      <Select placeholder="Province" accessibilityLabel="Province">
        <Select.Item label="Ontario" value="ON" />
        <Select.Item label="Quebec" value="QC" />
      </Select>
      <Select selectedValue="QC" accessibilityLabel="Province">
        <Select.Item label="Ontario" value="ON" />
        <Select.Item label="Quebec" value="QC" />
      </Select>
      <Amounts />
      <NumberInput defaultValue={2} min={1} max={12} accessibilityLabel="Guests" />
    </Example>
    <Example title="Waiting" isRow>
      <Spinner />
      <Spinner size="large" />
    </Example>
    <Example title="Dialog and popover">
      <Dialog />
      <NbPopover
        trigger={(props) => (
          <Button variant="ghost" alignSelf="flex-start" {...props}>
            Why do you ask?
          </Button>
        )}
      >
        <NbPopover.Arrow />
        <NbPopover.Content maxWidth={300}>
          <NbPopover.CloseButton />
          <NbPopover.Header>Your birthday</NbPopover.Header>
          <NbPopover.Body>
            <Text>There is a treat waiting for you that day.</Text>
          </NbPopover.Body>
        </NbPopover.Content>
      </NbPopover>
    </Example>
  </>
);
