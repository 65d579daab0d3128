/*
 * Shows the text field and the checkbox in their main states. The text fields get at most a
 * defaultValue, so no text is kept here, and their error looks are switched on by props and not by
 * checking what is typed. Only the first checkbox is tied to state.
 */
import { useState } from 'react';
import { Icons } from '../../src/components/icons/icons';
import { Checkbox } from '../../src/components/inputs/Checkbox';
import { TextInput } from '../../src/components/inputs/TextInput';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';

/**
 * The first box is controlled: it changes because onPress flips isChecked. The second gets neither
 * a value nor a handler and shows a long label, while the third stays checked and disabled.
 */
function Checkboxes() {
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      <Checkbox isChecked={isChecked} onPress={() => setIsChecked(!isChecked)}>
        Send me offers by e-mail
      </Checkbox>
      <Checkbox>
        I have read the terms of the loyalty programme and agree to them, as they stand today
      </Checkbox>
      <Checkbox isDisabled isChecked>
        Always on
      </Checkbox>
    </>
  );
}

/**
 * The icons and the dollar sign are passed as elements, so a side slot can take an icon or a text.
 */
export const InputExamples = () => (
  <>
    <Example title="Text field">
      <TextInput placeholder="E-mail" />
      <TextInput defaultValue="sam@example.com" helperText="We send your receipt here" />
      <TextInput defaultValue="sam@" isInvalid errorText="Enter a full e-mail address" />
      <TextInput defaultValue="Can't be changed" isDisabled />
      <TextInput placeholder="Search" leftElement={<Icons.Search />} rightElement={<Icons.Remove />} />
      <TextInput placeholder="0.00" leftElement={<Text>$</Text>} keyboardType="numeric" width="50%" />
      <TextInput defaultValue="secret" type="password" />
      <TextInput defaultValue="Leave it at the door, please." multiline minHeight={96} />
    </Example>
    <Example title="Checkbox">
      <Checkboxes />
    </Example>
  </>
);
