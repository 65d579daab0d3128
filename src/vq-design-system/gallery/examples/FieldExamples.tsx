/*
 * Shows the fields beyond the plain text input: search, its look-alike, text area, verification
 * code and password. SearchField, Message and Code keep the text in state and pass it back as the
 * value, so what is typed appears only because the change handler stores it. The other samples are
 * given fixed props and hold no state here.
 */
import { useState } from 'react';
import { FakeSearch } from '../../src/components/composites/dropdown/FakeSearch';
import { Password } from '../../src/components/composites/password/Password';
import { Search } from '../../src/components/composites/search/Search';
import { TextArea } from '../../src/components/composites/text-area/TextArea';
import { TextCounter } from '../../src/components/composites/text-area/TextCounter';
import { Verification } from '../../src/components/composites/verification/Verification';
import { Box } from '../../src/components/primitives/layout/Box';
import { Example } from '../Example';

/**
 * isLoading also picks the first text, "tor", so that the loading field isn't blank. State reads
 * its initial value once, so changing the prop later would alter the loading look but not the
 * text.
 */
function SearchField({ isLoading = false }: { isLoading?: boolean }) {
  const [text, setText] = useState(isLoading ? 'tor' : '');
  return <Search value={text} onChangeText={setText} isLoading={isLoading} placeholder="City or address" />;
}

/**
 * The counter is worked out from the same state as the text, so the two can't drift apart. It
 * counts UTF-16 units, as length does, so many emoji count as two.
 */
function Message() {
  const [text, setText] = useState('');
  return (
    <TextArea
      value={text}
      onChangeText={setText}
      minHeight={128}
      maxHeight={231}
      placeholder="Say thank you"
      rightElement={<TextCounter characterLimit={150} characterCount={text.length} />}
    />
  );
}

/**
 * start is only the first value; later edits replace it. It also decides the testID, "filled" when
 * it has text and "code" otherwise, which keeps the two samples apart for a query.
 */
function Code({ start = '', isInvalid = false }: { start?: string; isInvalid?: boolean }) {
  const [code, setCode] = useState(start);
  return (
    <Verification
      length={6}
      value={code}
      onChange={setCode}
      keyboardType="numeric"
      isInvalid={isInvalid}
      testID={start ? 'filled' : 'code'}
    />
  );
}

/**
 * The invalid code is four digits and two spaces, six characters in all, which matches the length
 * given to Verification. An editor or formatter that trims the string would break that match.
 */
export const FieldExamples = () => (
  <>
    <Example title="Search">
      <SearchField />
      <SearchField isLoading />
    </Example>
    <Example title="The search field's look-alike">
      <Box height={48}>
        <FakeSearch value="tor" autoCompleteValue="Toronto" />
      </Box>
      <Box height={48}>
        <FakeSearch placeholder="City or address" />
      </Box>
    </Example>
    <Example title="Text area">
      <Message />
      <TextArea minHeight={80} placeholder="Without a counter" />
    </Example>
    <Example title="Verification code">
      <Code />
      <Code start="1234  " isInvalid />
    </Example>
    <Example title="Password">
      <Password masked placeholder="Password" helperText="At least eight characters" />
      <Password placeholder="Password" isInvalid errorText="Too short" />
    </Example>
  </>
);
