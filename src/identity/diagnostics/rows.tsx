/*
 * Provides the building blocks of the diagnostics pages: plain rows, rows and sections that open
 * on demand, and a list that turns a record into rows. `EnvList` walks the entries and leaves the
 * drawing to `renderItem`, with `EnvItem` as the default. Both hidden variants rest on
 * `Disclosure`, which keeps its own open state, so each opens and closes independently.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Alert } from 'react-native';
import {
  Box,
  Button,
  Checkbox,
  Header,
  HStack,
  Pressable,
  Text,
  useClipboard,
  VStack,
} from '@/universal-components';

export const Inner = VStack.withConfig({ p: '4', space: '4' });
export const EnvListContainer = VStack.withConfig({ space: '3' });
/**
 * The zero minimum width lets a long key shrink and wrap, leaving room for the button beside it.
 */
export const EnvTitle = Text.withConfig({ fontWeight: 'bold', flexShrink: 1, minWidth: 0 });
export const EnvDescription = Text.withConfig({ variant: 'copyTwo' });
export const SectionTitle = Header.withConfig({ variant: 'headerThree', flexShrink: 1, mb: '0' });
const Spread = HStack.withConfig({ alignItems: 'center', justifyContent: 'space-between', space: '2' });

interface RowProps {
  envKey: string;
  value: unknown;
}

/**
 * `??` replaces only null and undefined, so 0 and false keep their text: 0 gives `0`, null gives
 * an empty string.
 */
const toText = (value: unknown) => String(value ?? '');

/** A long press copies the value. */
export function EnvItem({ envKey, value }: RowProps) {
  const { onCopy } = useClipboard();
  const text = toText(value);
  // An empty text ends the expression early, so the word `unknown` is never copied. The alert
  // waits until the copying has succeeded.
  const copy = () => text && onCopy(text).then(() => Alert.alert(`Copied text "${text}"`));
  return (
    <Pressable onLongPress={copy}>
      <EnvTitle>{envKey}</EnvTitle>
      <EnvDescription>{text || 'unknown'}</EnvDescription>
    </Pressable>
  );
}

/**
 * Children are mounted only while shown. Hiding them discards their state, so nested disclosures
 * are closed again at the next opening.
 */
function Disclosure({ title, noun, children }: { title: ReactNode; noun: string; children: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  return (
    <EnvListContainer>
      <Spread>
        {title}
        <Button size="sm" variant="outline" onPress={() => setIsShown(!isShown)}>
          {`${isShown ? 'Hide' : 'Show'} ${noun}`}
        </Button>
      </Spread>
      {isShown && children}
    </EnvListContainer>
  );
}

export const HiddenEnvItem = ({ envKey, value }: RowProps) => (
  <Disclosure title={<EnvTitle>{envKey}</EnvTitle>} noun="Value">
    <EnvDescription>{toText(value) || 'unknown'}</EnvDescription>
  </Disclosure>
);

export const HiddenSection = ({ title, content }: { title: string; content: ReactNode }) => (
  <Disclosure title={<SectionTitle>{title}</SectionTitle>} noun="Section">
    {content}
  </Disclosure>
);

/**
 * Nothing handles a change, so the box only displays the value. Any truthy value counts as
 * checked, even the text `no`.
 */
export const EnvItemBoolean = ({ envKey, value }: RowProps) => (
  <Checkbox value={envKey} isChecked={Boolean(value)}>
    {envKey}
  </Checkbox>
);

/**
 * Each member is reduced to true or false, so a missing value reads `false` here, not `unknown`.
 */
export const ServiceModeItem = ({ envKey, value }: { envKey: string; value: object }) => (
  <Box>
    <EnvTitle accessibilityRole="header">{envKey}</EnvTitle>
    {Object.entries(value).map(([name, member]) => (
      <EnvDescription key={name}>{`${name}: ${Boolean(member)}`}</EnvDescription>
    ))}
  </Box>
);

interface EnvListProps<Value> {
  data: Record<string, Value>;
  /**
   * The position counts from 0 in the order of `Object.entries`, which puts integer-like keys
   * first.
   */
  renderItem?: (key: string, value: Value, position: number) => ReactNode;
}

const plainItem = (key: string, value: unknown) => <EnvItem envKey={key} value={value} />;

/**
 * The fragment carries the key, so `renderItem` needn't set one. The comma in `<Value,>` keeps the
 * type parameter from being parsed as a JSX tag.
 */
export const EnvList = <Value,>({ data, renderItem = plainItem }: EnvListProps<Value>) => (
  <EnvListContainer>
    {Object.entries(data).map(([key, value], position) => (
      <Fragment key={key}>{renderItem(key, value, position)}</Fragment>
    ))}
  </EnvListContainer>
);
