/*
 * Shows the text, mask, date and number inputs in their usual, wrong, disabled and read-only
 * states. The inputs whose value has to be controlled get a small owner component that holds it in
 * state and passes it back down, so typing works as in a real form. The plain text fields keep
 * their own text.
 */
import { useState } from 'react';
import { Icon, Text } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import { DateInput, type DatePart } from '../inputs/DateInput';
import type { MaskEntry } from '../inputs/mask';
import { NumberInput } from '../inputs/NumberInput';
import { TextInput } from '../inputs/TextInput';
import { TextInputMask } from '../inputs/TextInputMask';
import { Frame } from './Frame';

/**
 * It has no global flag, so it carries no position from one test to the next and can stand for
 * many places in a mask.
 */
const DIGIT = /\d/;
/**
 * A pattern stands for a character to be typed and a string for one that is fixed: the digits 0427
 * make 04/27.
 */
const EXPIRY = [DIGIT, DIGIT, '/', DIGIT, DIGIT];
const GROUP = [DIGIT, DIGIT, DIGIT, DIGIT];
/**
 * Four groups of four digits with an en quad between them, 16 digits and 3 spaces, so 19 entries
 * in all.
 */
const CARD_NUMBER: MaskEntry[] = [...GROUP, '\u2000', ...GROUP, '\u2000', ...GROUP, '\u2000', ...GROUP];

function CardFields() {
  // The first and the last field share this number, so typing in one shows in the other, once
  // plainly and once hidden. It starts with just the first group filled.
  const [number, setNumber] = useState('4242');
  const [expiry, setExpiry] = useState('');
  return (
    <>
      <TextInputMask
        label="Card number"
        required
        mask={CARD_NUMBER}
        value={number}
        onChangeText={setNumber}
        keyboardType="number-pad"
        autoComplete="cc-number"
        endIcon={<Icon variant="visa" size="6" />}
        testID="card-number"
      />
      <TextInputMask
        label="Expiry date"
        mask={EXPIRY}
        value={expiry}
        onChangeText={setExpiry}
        keyboardType="number-pad"
        autoComplete="cc-exp"
        hintMessage="Month and year, as on the card"
        testID="expiry"
      />
      <TextInputMask
        label="Hidden number"
        mask={CARD_NUMBER}
        value={number}
        onChangeText={setNumber}
        keyboardType="number-pad"
        showObfuscatedValue
        testID="hidden-number"
      />
    </>
  );
}

function BirthDate({ errorMessage, disabled }: { errorMessage?: string; disabled?: boolean }) {
  const [date, setDate] = useState({ year: '1990', month: '', day: '' });
  // Keeps what the input last reported on blur, so the line below the fields shows when the guest
  // leaves them.
  const [left, setLeft] = useState('');
  // The part is also the name of the field in the state: 'month' with '05' turns 1990 with an
  // empty month into 1990 and 05, and leaves the day alone.
  const change = (part: DatePart, text: string) => setDate({ ...date, [part]: text });
  return (
    <>
      <DateInput
        {...date}
        onChange={change}
        onBlur={setLeft}
        label="Date of birth"
        required
        labelYear="Year"
        labelMonth="Month"
        labelDay="Day"
        labelYearFormat="YYYY"
        labelMonthFormat="MM"
        labelDayFormat="DD"
        hintMessage="We have a treat for your birthday"
        errorMessage={errorMessage}
        disabled={disabled}
        autoComplete="bday"
        testID={errorMessage ? 'wrong-date' : 'date'}
      />
      {left !== '' && <Text>Left: {left}</Text>}
    </>
  );
}

/**
 * The props are spread last, so an example can override any default, such as the limits 1 and 10,
 * or add a state like isReadOnly. Each Quantity holds its own value.
 */
function Quantity(props: Partial<Parameters<typeof NumberInput>[0]>) {
  const [value, setValue] = useState(2);
  return (
    <NumberInput
      value={value}
      onChange={setValue}
      min={1}
      max={10}
      ariaLabel="Quantity"
      decrementAriaLabel="One less"
      incrementAriaLabel="One more"
      {...props}
    />
  );
}

/**
 * The value is the index into this list, so 2 shows 'Regular'. The max of 3 in Level is the last
 * index and has to change along with the list; beyond it the text would be undefined.
 */
const LEVELS = ['None', 'Light', 'Regular', 'Extra creamy'];

function Level() {
  const [value, setValue] = useState(2);
  return (
    <NumberInput
      value={value}
      onChange={setValue}
      max={3}
      hideNumberInput
      displayedValue={LEVELS[value]}
      valueWidth="20"
      decrementAriaLabel="Less"
      incrementAriaLabel="More"
      testID="level"
    />
  );
}

/**
 * BirthDate is drawn three times with a state of its own each time, so a change in one leaves the
 * others as they are.
 */
export const EntryExamples = () => (
  <Frame>
    <Example title="Text">
      <TextInput label="Name of your order" required hintMessage="You will find it under this name" />
      <TextInput label="Gift card" defaultValue="6006" errorMessage="This number is too short" />
      <TextInput label="Rewards card" defaultValue="6299 1022" isDisabled />
    </Example>
    <Example title="Masks">
      <CardFields />
    </Example>
    <Example title="Date">
      <BirthDate />
      <BirthDate errorMessage="Guests must be 13 or older" />
      <BirthDate disabled />
    </Example>
    <Example title="Quantity" isRow>
      <Quantity />
      <Quantity isReadOnly testID="read-only" />
      <Level />
      <Quantity disabled testID="disabled" />
    </Example>
  </Frame>
);
