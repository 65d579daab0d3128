/*
 * Puts a visible label above a control; the text input also takes it as its accessibility label,
 * which the caller's own props can override.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { Text, TextInput, VStack } from '@/vq-design-system/src';

/** A label over a control. */
export const Field = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <VStack space="2">
    <Text variant="labelMd">{label}</Text>
    {children}
  </VStack>
);

export const TextField = ({ label, ...input }: ComponentProps<typeof TextInput> & { label: string }) => (
  <Field label={label}>
    <TextInput accessibilityLabel={label} autoCorrect={false} {...input} />
  </Field>
);
